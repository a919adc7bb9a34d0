/*
 * Tells a player of a ban, with the reason, the time left if the ban ends, and a link to the
 * agreement. Build creates the texts and stores them in fields, and Prepare fills them, so Build
 * must have run first. The menu does not count down by itself: its user calls
 * UpdateExpirationTimer with each new time. Clicks on support and on the link are only exposed,
 * not handled here.
 */
using Art.Theme;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using QuarnMobile.Ui.Widgets.HyperlinkWidget;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Error;

public sealed class BannedMenuContext
{
    /// <summary>None for a ban without end.</summary>
    public TimeSpan? timeLeft;

    public required string eulaAgreementUrl;

    /// <summary>The reason, in the player's language.</summary>
    public required string bannedText;
}

[Original("Prefabs/Menus/Error/BannedMenu")]
public sealed class BannedMenu : BaseMenu, IMenu<BannedMenuContext>
{
    private TextLocalization _agreementText;
    private Text _reasonText;
    private TextLocalization _expirationText;
    private UiInputClickRegistrator _supportClickRegistrator;
    private HyperlinkWidget _hyperlinkWidget;

    public IUiInputClickRegistrator supportClickRegistrator => _supportClickRegistrator;
    public HyperlinkWidget hyperlinkWidget => _hyperlinkWidget;

    public void Prepare(BannedMenuContext context)
    {
        // Set both ways, so that a menu prepared again for a ban with an end gets its line back
        // after one without.
        _expirationText.sceneObject.SetActive(context.timeLeft != null);
        if (context.timeLeft is { } timeLeft)
            UpdateExpirationTimer(timeLeft);
        _reasonText.text = context.bannedText;
        _agreementText.Format(context.eulaAgreementUrl);
    }

    /// <summary>
    /// A custom TimeSpan format writes no minus sign, so five seconds past the end would read as
    /// five seconds left; hence the floor at zero. 2 days, 4 hours, 5 minutes and 6 seconds give
    /// "02.04:05:06".
    /// </summary>
    public void UpdateExpirationTimer(TimeSpan timeLeft)
        => _expirationText.Format((timeLeft < TimeSpan.Zero ? TimeSpan.Zero : timeLeft).ToString(@"dd\.hh\:mm\:ss"));

    public override void ShowExample()
    {
        Prepare(new BannedMenuContext { timeLeft = new TimeSpan(2, 4, 5, 6), eulaAgreementUrl = "licence", bannedText = "Unfair play." });
        base.ShowExample();
    }

    /// <summary>
    /// The agreement's text and its hyperlink widget are taken from the same node.
    /// </summary>
    protected override Node Build() => Notice(Palette.petrol, "barred ball", "BannedTitle",
        Column(Text("", Message).As(out _reasonText), Pattern("BannedExpiration", Number with { line = 1 }, out _expirationText))
            .Style(Well).Padding(Space.Cards, Space.Row).Spacing(Space.Small).Align(Anchor.Left).Flex(),
        Pattern("BannedAgreement", Body, out _agreementText).As(out _hyperlinkWidget),
        Buttons(Button(Other, "NoticeSupport").As(out _supportClickRegistrator)));
}
