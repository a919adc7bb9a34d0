/*
 * Makes up the contexts with which the club menu's ShowExample fills its row, one for each club
 * index. The figures follow from the index or from the look's number, and OpenClubs separates open
 * clubs from locked ones.
 */
using Art.Clubs;
using Client.Ui.Goods;
using Client.Ui.Views.Clubs;
using Common.Localization;

namespace Client.Ui.Clubs;

/// <summary>Clubs for the gallery: two mastered, one under way, the others locked.</summary>
internal static class ClubExamples
{
    /// <summary>
    /// Indexes 0 to 2 are open; the club with number 3 is the one under way.
    /// </summary>
    private const int OpenClubs = 3;

    public static ClubWidget.Context CreateContext(int clubIndex)
    {
        var look = ClubLook.Of(clubIndex);
        // Number 3 gets a maximum of 120 and, further down, 68 points, so its bar is partly
        // filled.
        var maxPoints = 40 * look.number;
        var avatar = GoodExamples.Avatar("koala");
        // Price and reward double with each index: 125 and 250 at index 0, 500 and 1000 at index
        // 2. Index 3 is locked but already meets the collection condition, so both states of a
        // condition can be seen.
        return new ClubWidget.Context
        {
            seasonTokensForWinningView = new() { isActive = clubIndex < OpenClubs, tokensForWinning = 3 },
            club = new Club
            {
                clubIndex = clubIndex,
                logo = look.logo.ToSprite(),
                clubMatchConfig = new()
                {
                    softCurrencyPrice = new() { amount = 125 << clubIndex }, softCurrencyReward = 250 << clubIndex,
                    winDiffPoints = 4 * look.number, loseDiffPoints = look.number,
                },
                maxProgressRewardsView = new() { collected = clubIndex == 0, avatar = new() { good = new() { avatarProvider = avatar } } },
                clubPoints = look.number < OpenClubs ? maxPoints : look.number == OpenClubs ? 68 : 0,
                maxClubPoints = maxPoints,
                totalClubPointsToUnlock = 80 * clubIndex,
                cuesCollectionLevelToUnlock = clubIndex,
                isUnlocked = clubIndex < OpenClubs,
                cuesCollectionLevelConditionUnlocked = clubIndex <= OpenClubs,
                shortRulesDescription = Texts.Get($"ClubRules{look.number}"),
                rules = [Rule("ClubRuleCall", "ClubRuleCallBall8"), Rule("ClubRuleEarly8", "ClubRuleEarly8Loses"), Rule("ClubRuleRivals", "ClubRuleRivals5")],
                backgroundGradient = look.CreateGradient(),
                panelColor = look.CreatePanelColor(),
            },
        };

        // Looks up both texts at once, since a RuleView holds finished text and no keys.
        RuleView Rule(string label, string value) => new() { label = Texts.Get(label), value = Texts.Get(value) };
    }
}
