/*
 * Builds the cards of the two players and keeps the running totals their counters start from.
 * BaseCard holds what both share, and the player's card adds experience, season tokens and loot
 * boxes through BuildMore. Setters store a total and give a counter its start and end, so a later
 * bonus goes on from where the last count stops. SetRating and SetSoftDiff therefore come before
 * the bonuses, and a clip has to run between two counts on the same counter, or the first is not
 * seen.
 */
using Art.Theme;
using Client.Ui.Base;
using Client.Ui.Seasons;
using Client.Ui.Views.Equipment;
using Common.Core.Common.Ui.Utilities;
using Common.Core.Pool8.UI;
using Common.Localization;
using Common.Ui.TextLocalization;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.MathHelpers;
using TextFormatting;
using Ui.Templates;
using static Client.Ui.MatchShows.MatchShowParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MatchResult;

/// <summary>What a match brought one of its players. A card only holds numbers and prepares counters: clips move them.</summary>
public abstract class BaseCard(bool isOwn) : KelvoBehavior
{
    private PlayerNameWidget _name;
    private ProfileAvatarWidget _avatarWidget;
    private AccountProgressLevelWidget _accountProgressLevelWidget;
    private AssistantWidget _assistantWidget;
    private Surface _ground;
    private Text _praise;
    private Text _ratingAdditional;
    private Text _softAdditional;
    /// <summary>
    /// These totals already include what has been prepared but not yet played, so they can be ahead
    /// of the numbers on the screen.
    /// </summary>
    private int _currentRatingDiff;
    private int _currentRating;
    private long _currentSoftDiff;

    protected Surface ground => _ground;
    internal Node rays { get; private set; }
    internal Node winnerMark { get; private set; }
    internal Node ratingRoot { get; private set; }
    internal Node assistant { get; private set; }
    internal SimpleCounterAnimationWidget ratingCounter { get; private set; }
    internal Line ratingDiff { get; private set; }
    internal Line softDiff { get; private set; }

    public void SetName(string nickname, bool isPremium) => _name.SetText(nickname, isPremium);

    /// <summary>A lost first match is celebrated too.</summary>
    public void SetPraise(bool isWon) => _praise.text = Texts.Get(isWon ? "ResultWinner" : "ResultWellPlayed");

    public void SetAvatar(ProfileAvatarView avatar) => _avatarWidget.Prepare(avatar);

    public void SetAccountProgressLevel(int levelIndex, SceneObject? levelBackground) => _accountProgressLevelWidget.Prepare(levelIndex, levelBackground);

    /// <summary>
    /// Start and end are equal, so the counter stands still until AddRating gives it somewhere to
    /// go.
    /// </summary>
    public void SetRating(int rating) => ratingCounter.PrepareAnimation(rating, _currentRating = rating);

    /// <summary>
    /// Arguments are evaluated from left to right, so the first is still the old rating and the
    /// second the new one. With 128 and a gain of 10 it prepares 128 to 138 and keeps 138.
    /// </summary>
    public void AddRating(int rating) => ratingCounter.PrepareAnimation(_currentRating, _currentRating += rating);

    /// <summary>
    /// The row gets the whole difference at once, while the rating under the name is only prepared
    /// to count. A loss counts down: 140 with -4 prepares 140 to 136.
    /// </summary>
    public void SetRatingDiff(int diff)
    {
        ratingDiff.counter.SetValue(_currentRatingDiff = diff);
        AddRating(diff);
    }

    /// <summary>
    /// Moves two counters. After a difference of 10 on a rating of 128, a bonus of 5 prepares the
    /// rating from 138 to 143 and the row from 10 to 15, with the 5 on the ribbon.
    /// </summary>
    public void AddRatingBonus(int bonus)
    {
        _ratingAdditional.text = $"+{Shortening.Perform(bonus)}";
        AddRating(bonus);
        ratingDiff.counter.PrepareAnimation(_currentRatingDiff, _currentRatingDiff += bonus);
    }

    /// <summary>
    /// The second argument is the gain, not the end value. The end is stored, so that AddSoftBonus
    /// can start from it.
    /// </summary>
    public void SetSoftDiff(long currentSoft, long rewardSoft) => softDiff.counter.PrepareAnimation(currentSoft, _currentSoftDiff = currentSoft + rewardSoft);

    /// <summary>
    /// The ribbon shows the latest bonus alone, the counter the sum. A bonus of 100 after 1000
    /// prepares 1000 to 1100, and another of 250 goes from 1100 to 1350.
    /// </summary>
    public void AddSoftBonus(long bonus)
    {
        _softAdditional.text = $"+{Shortening.Perform(bonus)}";
        SetSoftDiff(_currentSoftDiff, bonus);
    }

    public void SetAssistant(AssistantView? view)
    {
        _assistantWidget.sceneObject.SetActive(view != null);
        if (view != null)
            _assistantWidget.Prepare(view);
    }

    public void ShowAssistantAbility() => _assistantWidget.ShowAbility();

    public void ShowAssistantPoints(int assistantPointsByWin) => _assistantWidget.ShowPoints(assistantPointsByWin);

    /// <summary>
    /// Sealed, so a derived card adds its rows through BuildMore. They are placed between the soft
    /// currency row and the assistant.
    /// </summary>
    protected sealed override Node Build()
    {
        rays = Rays(.5f, 1500).At(Anchor.Center, 0, 80);
        winnerMark = Price(Icon("crown", 40), Text("ResultWinner", Strong).As(out _praise)).At(Anchor.Top, 0, Space.Cards);
        // A property cannot be an out argument, so the counter goes through a local first.
        ratingRoot = Row(Icon("trophy", 40), Count(RowNumber, out var rating, static points => $"{points}")).Spacing(Space.Small);
        ratingCounter = rating;
        // Both rows must exist before the stack below reads their roots.
        ratingDiff = new("trophy", "ResultClubPoints", Ribbon(Palette.fern, out _ratingAdditional));
        softDiff = new("coin", "GoodChips", Ribbon(Palette.fern, out _softAdditional));
        assistant = New(out _assistantWidget);
        return Stack(rays, PlayerCard(isOwn,
                Portrait(184, out _avatarWidget, out _accountProgressLevelWidget),
                Column(New(static () => new PlayerNameWidget(CardTitle, Anchor.Center), out _name), ratingRoot).Stretch(),
                ratingDiff.root, softDiff.root, BuildMore(), assistant, winnerMark)
            .Padding(Space.Padding, Space.Margin, Space.Padding, Space.Padding).As(out _ground));
    }

    /// <summary>
    /// Null means no further rows, as on the opponent's card.
    /// </summary>
    protected virtual Node? BuildMore() => null;

    /// <summary>One kind of gain, with a ribbon for what comes on top.</summary>
    internal sealed class Line
    {
        public readonly Node root;
        public readonly Node bonus;
        public readonly SimpleCounterAnimationWidget counter;

        /// <summary>
        /// The label has width 0 and flexes, so it takes the room that icon and counter leave over.
        /// </summary>
        public Line(string icon, string key, Node bonus)
        {
            // clear of the longest number
            this.bonus = bonus.At(Anchor.Right, Space.Wide + Space.Row);
            root = ListRow(Icon(icon, 44), Text(key, Strong).Width(0).Flex(), Count(RowNumber, out counter, FormatChange), bonus)
                .Padding(Space.Snug, 0, Space.Padding, 0).Spacing(Space.Small).Height(60);
        }
    }
}

public sealed class OpponentCardWidget() : BaseCard(false)
{
    /// <summary>Through glass the winner's rays would be seen.</summary>
    public void SetRoom(Room room) => ground.picture = new Panel(room.color.Lighter(7), Corner.LargeCard);
}

public sealed class PlayerCardWidget() : BaseCard(true)
{
    private Image _lootBoxIcon;
    private Image _fullSlotLootBoxIcon;
    private TextLocalization _lootBoxName;
    private MatchTokensMultiplierWidget _matchTokensMultiplierWidget;
    private AccountProgressMultiplierWidget _accountProgressMultiplierWidget;

    internal Line experienceDiff { get; private set; }
    internal Line seasonTokensDiff { get; private set; }
    internal Node rewardLootBox { get; private set; }
    internal Node fullSlotLootBox { get; private set; }

    /// <summary>
    /// Null matches neither box, so both are switched off.
    /// </summary>
    public void SetNoReward() => ShowLootBox(null);

    public void SetRewardLootBox(Sprite lootBoxIcon, string lootBoxName)
    {
        ShowLootBox(rewardLootBox);
        _lootBoxIcon.sprite = lootBoxIcon;
        _lootBoxName.Format(lootBoxName);
    }

    public void SetFullSlotLootBox(Sprite lootBoxIcon)
    {
        ShowLootBox(fullSlotLootBox);
        _fullSlotLootBoxIcon.sprite = lootBoxIcon;
    }

    /// <summary>At the last level there is none.</summary>
    public void SetAccountProgressExperienceDiff(long experience)
    {
        // Set on each call, so a row hidden for one match comes back for the next one that brings
        // experience.
        experienceDiff.root.Active(experience > 0);
        experienceDiff.counter.SetValue(experience);
    }

    /// <summary>
    /// startValue should be the number the row already shows, or it would jump when the clip
    /// starts. Run passes the same base experience that it gave to
    /// SetAccountProgressExperienceDiff.
    /// </summary>
    public void SetAccountProgressBonus(long startValue, long total, Multiplier multiplier)
    {
        _accountProgressMultiplierWidget.Fill(multiplier);
        experienceDiff.counter.PrepareAnimation(startValue, total);
    }

    /// <summary>
    /// Fill calls it with 0 to hide the row until a win brings tokens.
    /// </summary>
    public void SetSeasonTokensDiff(int diff)
    {
        seasonTokensDiff.root.Active(diff > 0);
        seasonTokensDiff.counter.SetValue(diff);
    }

    /// <summary>
    /// Sets up the count only; the row must have been switched on by SetSeasonTokensDiff with the
    /// same startCount.
    /// </summary>
    public void SetSeasonTokensBonus(int startCount, int totalCount, Multiplier multiplier)
    {
        _matchTokensMultiplierWidget.Fill(multiplier);
        seasonTokensDiff.counter.PrepareAnimation(startCount, totalCount);
    }

    /// <summary>
    /// Called from within the base class's Build. The multiplier widgets fill the place that a
    /// ribbon has in the two shared rows.
    /// </summary>
    protected override Node BuildMore()
    {
        experienceDiff = new("experience", "ResultExperience", New(out _accountProgressMultiplierWidget));
        seasonTokensDiff = new("star", "GoodSeasonTokens", New(out _matchTokensMultiplierWidget));
        // Placed relative to the player's card, which itself stands at -CardOffset. The box's own
        // offset of CardOffset cancels that, so it ends up at 0, the middle of the stage. Its
        // ground takes no clicks and so does not get in the way of the skip area.
        rewardLootBox = LootBox(Box().As(out _lootBoxIcon), Price(Pattern("ResultBox", RowNumber, out _lootBoxName)).Height(60));
        fullSlotLootBox = LootBox(
            Box().As(out _fullSlotLootBoxIcon), Stack(Text("ResultBoxNoSlot", Strong).Style(Centered).With<Text>(text => text.wraps = true)).Padding(0, Space.Wide, 0, 0));
        return Group(experienceDiff.root, seasonTokensDiff.root, rewardLootBox, fullSlotLootBox);
    }

    /// <summary>Stands between the cards, where the pot was.</summary>
    private static Node LootBox(Node icon, Node words)
        => Column(Stack(Rays(.5f, 640).At(Anchor.Center), icon.Size(310, 310)), words).Spacing(-Space.Wide)
            .With<Surface>(ground => ground.raycastTarget = false).Width(340).At(Anchor.Top, CardOffset, -230);

    /// <summary>
    /// Sets both boxes on each call, so one left from an earlier match cannot stay beside the new
    /// one.
    /// </summary>
    private void ShowLootBox(Node? box)
    {
        rewardLootBox.Active(box == rewardLootBox);
        fullSlotLootBox.Active(box == fullSlotLootBox);
    }
}
