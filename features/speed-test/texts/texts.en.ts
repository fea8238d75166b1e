/**
 * Holds the speed test's English wording, nested by the part of the feature that shows it. Two
 * kinds of mark stand for values and must keep their spelling: double braces, as in {{plan}} and
 * {{mbps}}, and double square brackets, as in [[SSID]], [[CARRIER]] and [[DEVICE]]. Some texts are
 * pieces of a longer accessible name, which is why notMeasured begins in lower case: the ping
 * without a figure is named "Ping, not measured yet". Tests find buttons and messages by these
 * exact words, such as "Go", "history" and "Your results", so a change of wording has to be made
 * there too.
 */
export const en = {
  speedTest: {
    download: "Download",
    upload: "Upload",
    ping: "Ping",
    packetLoss: "Packet loss",
    notMeasured: "not measured yet",
    go: "Go",
    tryAgain: "Try again",
    runAgain: "Run a new test",
    done: "Done",
    history: "history",
    card: {
      noTest: "No tests yet.",
      restarting: "Your gateway is restarting. You can test again when it’s back.",
      notLoaded: "We couldn’t load your last test.",
      run: "Run a speed test",
    },
    path: {
      internet: "Internet",
      gateway: "Gateway",
      wifi: "Wi-Fi",
      cellular: "Cellular",
      testing: "Testing from {{from}} to {{to}}",
    },
    lander: {
      homeDescription: "We test your gateway first, then this device.",
      wirelessTitle: "Test your connection",
      testingCarrier: "You’re testing {{carrier}} cellular speeds",
      about: "About this test",
      awayHeader: "You’re not on your gateway’s Wi-Fi",
      awayMessage: "We’ll test your gateway only. Join its Wi-Fi to test this device too.",
      disclaimer:
        "A test transfers data, which may count toward your plan. Speeds vary with your device, its place and other traffic.",
    },
    connection: {
      settings: "Open Wi-Fi settings",
      cellularQUARVEL: {
        header: "You’re on the [[CARRIER]] cellular network",
        description:
          "The test shows how fast this device is right here. To test a Wi-Fi network, join it first.",
      },
      cellularNonQUARVEL: {
        header: "You’re on [[CARRIER]], not on Quarvel",
        description: "The test shows that carrier’s speed, which says nothing about your Quarvel service.",
      },
      wifiQUARVEL: {
        header: "You’re on your home network, [[SSID]]",
        description:
          "Your gateway shows the speed that reaches your home, this device what is left of it over Wi-Fi. For the best result, pause streams and stay near the gateway.",
      },
      wifiPublicQUARVEL: {
        header: "You’re on [[SSID]]",
        description: "This is Quarvel’s public Wi-Fi. Its speed is shared with everyone nearby.",
      },
      wifiUnknownQUARVEL: {
        header: "You’re on [[SSID]]",
        description:
          "This device’s result shows the speed of this network, which may not be a Quarvel service.",
      },
      unnamedHeader: "About your connection",
    },
    run: {
      gatewayTitle: "Testing your gateway",
      deviceNext: "Now, this device",
      deviceNextDescription: "How much speed reaches it over Wi-Fi",
      complete: "Test complete",
      resultsComing: "Getting your results",
    },
    help: { eyebrow: "Need more help?", chat: "Chat with us", store: "Find a store", call: "Call us" },
    location: {
      title: "See how fast it is where you are",
      description:
        "This test needs your location to tell which network you’re on. We save the place with your result.",
      allow: "Allow location",
      cancel: "Cancel",
    },
    results: {
      title: "Your results",
      gateway: "Speed to your home",
      device: "Speed to this device",
      testedOn: "Tested on [[DEVICE]]",
      network: "Network",
      connection: "Connection",
      location: "Location",
      macAddress: "MAC address",
      unavailableHeader: "This device wasn’t tested",
      unavailableMessage: "Join your gateway’s Wi-Fi to see how much speed reaches this device.",
      testDevice: "Test this device too",
      testGateway: "Test your gateway too",
      noneTitle: "No results to show",
      noneDescription: "Run a test to see your speeds.",
      goodHeader: "Your internet is running well",
      goodMessage: "Your gateway gets the speed of {{plan}}.",
      badHeader: "Slower than your plan",
      badMessage: "{{plan}} gives you up to {{mbps}} Mbps. Restart your gateway, then test again.",
      fast: {
        header: "Fast enough for almost anything",
        message: "4K video, games and video calls run smoothly.",
      },
      fair: { header: "Good for everyday use", message: "HD video, music and video calls should work well." },
      slow: {
        header: "Your connection is slow here",
        message: "Messages and browsing work, but video may stall. Try another spot.",
      },
    },
  },
};
