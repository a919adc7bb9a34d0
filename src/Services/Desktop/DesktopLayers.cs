using Client;
using Common.SignIn;
using Orvex;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.Storage;

namespace Desktop;

/// <summary>What a phone's platform would offer, made of files in the data folder and sheets in the window. Nothing leaves the machine.</summary>
public static class DesktopLayers
{
    public static PlatformLayers Create(Engine engine, string dataFolder, string playerFolder)
    {
        // apart from the game's preferences, as on a phone: profiles and open purchases survive their loss
        var storage = new Storage(new StashkeepStorageDriver(new Preferences(Path.Combine(playerFolder, "desktop.json")), engine.log.Error));
        var journal = new Journal(Path.Combine(playerFolder, "milestones.log"), engine);
        var sheets = Lasting.Create<Sheets>("[Sheets]");
        var signIn = new LocalSignIn(sheets, storage, new SignInTokens(dataFolder, engine.frame.clock));
        return new PlatformLayers
        {
            web = new LoopbackWeb(),
            push = new JournalPush(journal),
            attribution = new JournalAttribution(journal),
            ads = new HouseAds(sheets, storage),
            advertisingId = new LocalAdvertisingId(sheets, storage),
            store = new PracticeStore(sheets, storage),
            support = new LocalSupport(sheets, storage, Path.Combine(playerFolder, "support")),
            facebook = signIn,
            apple = engine.device.isIos ? signIn : null,
            notifications = new WindowReminders(sheets),
            review = new NoStoreReview(sheets),
            cover = sheets,
        };
    }
}
