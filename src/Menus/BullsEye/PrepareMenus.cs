/*
 * Offers the choice before an attempt: play, buy tokens or take a new table. The base class holds
 * the buttons and their state, and its two subclasses place them either in a dialog with the
 * table's rewards or low over the table itself. A subclass's Build has to call one of the two
 * button builders, because these assign the fields that RefreshButtonsPanel writes to. Prepare
 * runs after that and fills the whole menu, while RefreshButtonsPanel can run again alone when
 * just the buttons change.
 */
using Art.Icons;
using Art.Theme;
using Common.Core.Hud;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.BullsEyeCore;

/// <summary>What the player can do with the table that stands. A button without a context isn't there.</summary>
/// <param name="freeAttemptsAvailable">The new table would be a free one.</param>
public sealed record ButtonsPanel(
    ButtonWithTokenWidget.Context? playButtonWidgetContext, IapPriceButtonWithTokenWidget.Context? iapButtonWidgetContext = null,
    bool newTableAvailable = false, bool freeAttemptsAvailable = false);

/// <summary>The choice before an attempt.</summary>
public abstract class BasePrepareMenu : BaseMenu, IMenu<BasePrepareMenu.Context>
{
    /// <summary>
    /// This field and the five after it are assigned by BuildButtons or BuildLowButtons, whichever
    /// the subclass uses.
    /// </summary>
    private ButtonWithTokenWidget _playButtonWidget;
    private IapPriceButtonWithTokenWidget _iapButtonWidget;
    private UiInputClickRegistrator _playClickRegistrator;
    private UiInputClickRegistrator _buyTokensClickRegistrator;
    private UiInputClickRegistrator _newTableClickRegistrator;
    private Text _newTableText;

    /// <summary>
    /// Left to the subclass, since each has its own way out: a close button in the dialog, a back
    /// button over the table.
    /// </summary>
    public abstract IClickRegistrator closeClickRegistrator { get; }
    public IClickRegistrator playClickRegistrator => _playClickRegistrator;
    public IClickRegistrator buyTokensClickRegistrator => _buyTokensClickRegistrator;
    public IClickRegistrator newTableClickRegistrator => _newTableClickRegistrator;

    /// <summary>
    /// Takes just the buttons from the context. The rewards and isFree matter to the override that
    /// shows them.
    /// </summary>
    public virtual void Prepare(Context context) => RefreshButtonsPanel(context.buttonsPanelContext);

    public void RefreshButtonsPanel(ButtonsPanel panel)
    {
        // The registrator sits on the button's own node, so its scene object is the whole button.
        _newTableClickRegistrator.sceneObject.SetActive(panel.newTableAvailable);
        // The text is set even while the button is hidden, so it is right whenever the button
        // appears.
        _newTableText.text = Texts.Get(panel.freeAttemptsAvailable ? "BullsEyeFree" : "BullsEyeNewTable");
        // Each button's visibility is written both ways, so a button hidden by an earlier panel
        // comes back once its context is there.
        _playButtonWidget.sceneObject.SetActive(panel.playButtonWidgetContext != null);
        _iapButtonWidget.sceneObject.SetActive(panel.iapButtonWidgetContext != null);
        // A hidden button isn't filled and keeps its old content, which the next context replaces.
        if (panel.playButtonWidgetContext is { } play)
            _playButtonWidget.Fill(play);
        if (panel.iapButtonWidgetContext is { } purchase)
            _iapButtonWidget.Prepare(purchase);
    }

    public override void ShowExample()
    {
        // Gives a play button, no purchase, and a new table that would be free. One of the five
        // example rewards is collected, so the full menu picks the header of a paid table.
        Prepare(new(new(new("1", "3", Icons.Sprite("token bullseye paid")), null, true, true), BullsEyeRewardsWidget.example, isFree: false));
        base.ShowExample();
    }

    /// <summary>
    /// The purchase widget and its registrator share one node, so buyTokensClickRegistrator reports
    /// clicks on the button with the price.
    /// </summary>
    protected Node BuildButtons() => Row(
        BigButton(Other, out _newTableText).As(out _newTableClickRegistrator),
        New(out _iapButtonWidget).Width(400).As(out _buyTokensClickRegistrator),
        New(out _playButtonWidget).Width(400).As(out _playClickRegistrator)).Spacing(Space.Padding);

    /// <summary>So low that they fit on the floor below the table.</summary>
    protected Node BuildLowButtons() => Row(
        SmallButton(Other, out _newTableText).As(out _newTableClickRegistrator),
        New(static () => new(isLow: true), out _iapButtonWidget).As(out _buyTokensClickRegistrator),
        New(static () => new(isLow: true), out _playButtonWidget).As(out _playClickRegistrator)).Spacing(Space.Cards);

    public sealed record Context(ButtonsPanel buttonsPanelContext, BullsEyeRewardWidget.Context[] rewardContexts, bool isFree);
}

/// <summary>With the table's rewards, free or paid.</summary>
[Original("Prefabs/Menus/BullsEye/BullsEyePrepareMenu")]
public sealed class BullsEyePrepareMenu : BasePrepareMenu, IClosable
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _closeBackgroundClickRegistrator;
    private Image _token;
    private Text _title;
    private Text _text;
    private Surface _cloth;
    private BullsEyeRewardsWidget _rewardsWidget;

    public override IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator closeBackgroundClickRegistrator => _closeBackgroundClickRegistrator;

    public override void Prepare(Context context)
    {
        // Free wins over the other two, so a free table keeps its header even with every reward
        // collected. For a paid table with four of five collected, the keys are
        // BullsEyePaidTableTitle and BullsEyePaidTableText; with the fifth they begin with
        // BullsEyeAllCollected. An empty array counts as all collected.
        var header = context.isFree ? "BullsEyeFreeTable" : context.rewardContexts.All(reward => reward.isCollected) ? "BullsEyeAllCollected" : "BullsEyePaidTable";
        (_title.text, _text.text) = (Texts.Get(header + "Title"), Texts.Get(header + "Text"));
        _token.sprite = Icons.Sprite(context.isFree ? "token bullseye free" : "token bullseye paid");
        _cloth.picture = new Poster(BullsEyeColors.Of(context.isFree), .5f, .3f);
        // The row has five places, so the context may carry at most five rewards, ordered from the
        // edge to the middle.
        _rewardsWidget.Fill(context.rewardContexts);
        base.Prepare(context);
    }

    /// <summary>
    /// Icon, header texts and cloth are placeholders here until Prepare sets them.
    /// </summary>
    protected override Node Build() => Dialog(1320, out _closeClickRegistrator, out _closeBackgroundClickRegistrator,
        Row(
            Box().Size(128, 128).As(out _token),
            Column(Text("", DialogTitle).As(out _title), Text("", Message).As(out _text)).Align(Anchor.Left).Width(0).Flex()).Spacing(Space.Cards).Flex(),
        Row(New(out _rewardsWidget)).On(new Poster(Palette.dailyRack)).Padding(Space.Padding).Flex().As(out _cloth),
        BuildButtons().Padding(0, Space.Snug, 0, 0).Flex());
}

/// <summary>Only the buttons, so that the table can be studied.</summary>
[Original("Prefabs/Menus/BullsEye/BullsEyePrepareSimplifiedMenu")]
public sealed class BullsEyePrepareSimplifiedMenu : BasePrepareMenu
{
    private UiInputClickRegistrator _backButtonClickRegistrator;

    /// <summary>
    /// The back button stands in for closing, so code that works with the base class handles both
    /// menus alike.
    /// </summary>
    public override IClickRegistrator closeClickRegistrator => _backButtonClickRegistrator;

    protected override Node Build() => FadingOverlay(
        HudParts.AroundTable(
            RoundButton(OnDark, "back").Style(LeadsBack).At(Anchor.TopLeft, 50, -36).As(out _backButtonClickRegistrator),
            BuildLowButtons().At(Anchor.Top, 0, -HudParts.SmallMessageTop).Pivot(.5f, .5f)));
}

/// <summary>
/// Keeps the colour of a free and of a paid table in one place for the picture behind the rewards.
/// </summary>
internal static class BullsEyeColors
{
    public static SkiaSharp.SKColor Of(bool isFree) => isFree ? Palette.dailyRack : Palette.wine;
}
