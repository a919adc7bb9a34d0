/*
 * Holds the parts of a club card's pages: the tab bar, a line of the rules, the avatar for full
 * points, the season tokens and the conditions of entry. Each widget builds its nodes once and is
 * then filled by Prepare or Fill, while Refresh and SetState change just the part that depends on
 * progress. The condition widget also has two clips, whose first and last frames double as its
 * resting states. Its Play methods return operations that a caller can wait for.
 */
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.Views.ClubMaxProgressRewards;
using Client.Ui.Views.Clubs;
using Common.AvatarWidget;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Clubs;

/// <summary>
/// A toggle that knows its tab, so that SetTab can find it by value and not by position.
/// </summary>
public sealed class ClubTabsToggleController : BaseUiInputToggleController
{
    public TabType tab { get; set; }
}

public sealed class ClubTabsWidget : BaseUiInputTogglesGroupController<ClubTabsToggleController>
{
    /// <summary>
    /// Makes one toggle per pair, in the given order. The pages are handed to the toggles but not
    /// placed here; the caller puts the same nodes into its own layout.
    /// </summary>
    public static Node Create(out ClubTabsWidget tabs, params (TabType tab, Node page)[] pages)
        => TabBar([.. pages.Select(static entry =>
            {
                // The caption's key comes from the enum member's name, such as ClubTabInfo, so
                // renaming a member changes the key.
                var node = Tab("", $"ClubTab{entry.tab}", out ClubTabsToggleController toggle, entry.page).Flex();
                // Has to follow Tab, which creates the toggle.
                toggle.tab = entry.tab;
                return node;
            })])
            .Style(Well).Padding(Space.Tiny).Spacing(0).Height(56).As(out tabs);

    /// <summary>
    /// Throws if Create got no page for this tab, since there is then no toggle to select.
    /// </summary>
    public void SetTab(TabType tab) => SetCurrentSelectedToggleController(
        Array.Find(toggleControllers, toggle => toggle.tab == tab) ?? throw new Exception($"Club tab '{tab}' doesn't exist!"));
}

public sealed class ClubRuleWidget : KelvoBehavior
{
    private Text _labelText;
    private Text _valueText;

    public void Prepare(RuleView rule) => (_labelText.text, _valueText.text) = (rule.label, rule.value);

    protected override Node Build() => Row(Text("", Small).As(out _labelText), Spacer(), Text("", SmallNumber).As(out _valueText)).Height(38);
}

/// <summary>The avatar that a full bar of club points brings.</summary>
public sealed class MaxProgressRewardsTabWidget : KelvoBehavior
{
    private AvatarWidget _avatarWidget;
    private SceneObject _collectedMark;
    private SceneObject _uncollectedTitle;
    private SceneObject _collectedTitle;
    private UiInputClickRegistrator _toolTipClickRegistrator;

    public IClickRegistrator toolTipClickRegistrator => _toolTipClickRegistrator;
    /// <summary>
    /// Made anew on each read from the rect of the clickable frame, so the widget has to be built
    /// before.
    /// </summary>
    public GoodToolTipSetup toolTip => new(_toolTipClickRegistrator.rect, Direction.Up);

    public void Prepare(ClubMaxProgressRewardsView view)
    {
        _avatarWidget.SetAvatar(view.avatar.good.avatarProvider);
        Refresh(view.collected);
    }

    /// <summary>
    /// Usable alone when the avatar is collected while the card is open. The mark goes with the
    /// collected title, and the two titles exclude each other.
    /// </summary>
    public void Refresh(bool isCollected)
    {
        _collectedMark.SetActive(isCollected);
        _collectedTitle.SetActive(isCollected);
        _uncollectedTitle.SetActive(!isCollected);
    }

    protected override Node Build() => Row(
        Clickable(Box(New(out _avatarWidget).Fill(9), Check().At(Anchor.BottomRight).As(out _collectedMark)))
            .On(new AvatarFrame(Palette.brass)).Size(150, 150).As(out _toolTipClickRegistrator),
        Text("ClubAvatarUncollected", Body).Flex().As(out _uncollectedTitle),
        Text("ClubAvatarCollected", Body).Flex().As(out _collectedTitle)).Spacing(Space.Cards);
}

/// <summary>The season tokens that a win brings.</summary>
public sealed class SeasonBangeWidget : KelvoBehavior
{
    private Text _tokensValueText;

    public void Fill(int tokensForWinning) => _tokensValueText.text = $"{tokensForWinning}";

    protected override Node Build() => Amount("star", out _tokensValueText, RowNumber).On(new Ribbon(Palette.ink, 26)).Padding(Space.Row, 0).Height(52);
}

/// <summary>One thing that it takes to get in, and whether the player has it.</summary>
public sealed class ClubConditionWidget(string icon, string captionKey) : KelvoBehavior
{
    private RectTransform _iconTransform;
    private Text _valueText;
    private SafeAnimationController _conditionAnimationController;
    private SafeAnimationController _glowAnimationController;

    public RectTransform iconTransform => _iconTransform;

    /// <summary>
    /// Puts both animations into a resting state, so a widget that is filled again shows no glow
    /// left from before.
    /// </summary>
    public void Prepare(int value, bool isMet)
    {
        _valueText.text = NumberHelpers.FormatWithSpaceSeparator(value);
        _glowAnimationController.SetNormalizedTimeWithStop(0);
        SetState(isMet);
    }

    /// <summary>
    /// Jumps without playing: the end of the clip shows the check mark at full size, the start at
    /// scale 0.
    /// </summary>
    public void SetState(bool isMet) => _conditionAnimationController.SetNormalizedTimeWithStop(isMet ? 1 : 0);

    public IAsyncOperation PlayGlowAnimation() => _glowAnimationController.Play();

    /// <summary>
    /// Plays the same clip that SetState jumps within, so it ends in the state of a condition that
    /// is met.
    /// </summary>
    public IAsyncOperation PlayUnlockAnimation() => _conditionAnimationController.Play();

    protected override Node Build()
    {
        // The halo is far larger than the icon, so it must not catch clicks meant for what lies
        // around it.
        var glow = Box().On(new Halo(Palette.honey)).At(Anchor.Center).Size(220, 220).Alpha(0).With<Surface>(surface => surface.raycastTarget = false);
        var picture = Icon(icon, 52).Fill();
        var mark = Box(Check(38).Fill()).At(Anchor.TopRight, Space.Small, Space.Snug).Size(38, 38).Scale(0);
        // Built before the clips, because this expression assigns the two controllers they are
        // added to.
        var root = Row(
                Box(glow, picture).Size(52, 52).As(out _iconTransform).As(out _glowAnimationController),
                Column(Text("", RowNumber).As(out _valueText), Text(captionKey, Small)).Spacing(-Space.Tiny).Align(Anchor.Left),
                mark)
            .Style(Well).Padding(Space.Snug, 0).Spacing(Space.Small).Align(Anchor.Left).Height(72).As(out _conditionAnimationController);
        // Within .15 s the halo reaches full alpha and the icon 1.45 times its size; by .6 s both
        // are back where they began, so the clip can be played again.
        _glowAnimationController.Clip(.6f)
            .Track(value => glow.alpha = value, (0, 0), (.15f, 1), (.6f, 0))
            .Track(value => picture.Scale(value), (0, 1), (.15f, 1.45f), (.6f, 1));
        // OutBack takes the mark slightly beyond full size before it settles at 1.
        _conditionAnimationController.Clip(.4f).Track(value => mark.Scale(value), 0, 1, ease: Ease.OutBack);
        return root;
    }
}
