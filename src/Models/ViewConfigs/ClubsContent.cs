using Art.Clubs;
using Client.Core;
using Common.Core.Visualizers.Table;
using Common.Sounds;
using Common.View.Configs;

namespace Client.ViewConfigs;

/// <summary>How the clubs present themselves. The rules are only told here: the server and the table enforce them.</summary>
internal static class ClubsContent
{
    public static ClubViewsConfig Create() => new(BilliardScene.Name,
    [
        Club(0, call: "None", early8: "Forgiven"),
        Club(1, call: "None", early8: "Forgiven"),
        Club(2, call: "None", early8: "Loses"),
        Club(3, call: "Ball8", early8: "Loses"),
        Club(4, call: "Ball8", early8: "Loses"),
        Club(5, call: "All", early8: "Loses"),
    ]);

    private static ClubView Club(int clubIndex, string call, string early8)
    {
        var look = ClubLook.Of(clubIndex);
        ClubRule[] rules = [Rule("ClubRuleCall", call), Rule("ClubRuleEarly8", early8), Rule("ClubRuleRivals", $"{look.number}")];
        return new ClubView(
            look.logo.ToSprite(), $"ClubRules{look.number}", rules, look.CreateGradient(), look.CreatePanelColor(),
            Pool8Table.GetClubPath(clubIndex), SoundAssets.ClubBackground);
    }

    private static ClubRule Rule(string key, string value) => new(key, key + value);
}
