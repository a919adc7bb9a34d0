/*
 * Draws the lobby's card for the episodes in its locked, closed, onboarding and active forms.
 * Refresh sets a form at once, by putting the activation clip at its start or its end;
 * ChangeContext does the same for the active form and then plays the clip. Build gives the clip
 * its tracks, which move the padlock, shade and host made there, so the card must be built before
 * either is called.
 */
using Art.Episodes;
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.Views.Badges;
using Common.CancellationToken;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve;

/// <summary>The lobby's card that leads to the episodes.</summary>
public sealed class PveLobbyButtonWidget : KelvoBehavior
{
    public const float Width = 340;

    private const float HostSize = 330;
    private const float CaptionHeight = 196;

    /// <summary>
    /// Holds both still poses as well: time 0 is the locked card, and the full length the open one.
    /// </summary>
    private readonly Clip _activation = new("activation", 1.2f);
    private UiInputClickRegistrator _clickRegistrator;
    private CounterBadgeWidget _counterBadgeWidget;
    private Surface _ground;
    private Text _captionText;
    private UntitledToolTipSetup _killedToolTipSetup;
    private UntitledToolTipSetup _unAvailableToolTipSetup;
    private ParticleSystem _sparks;
    /// <summary>
    /// Remembers the last Refresh for OnEnabled, which gets no context.
    /// </summary>
    private bool _isActive;

    public interface IContext;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public UntitledToolTipSetup killedToolTipSetup => _killedToolTipSetup;

    /// <summary>Its text takes the club points that are needed.</summary>
    public UntitledToolTipSetup unAvailableToolTipSetup => _unAvailableToolTipSetup;

    /// <summary>
    /// Onboarding shares the caption of the active card but keeps the padlock and shade, as only
    /// ActiveContext opens it. Null or an unknown context throws, after the pose and badge have
    /// already been changed.
    /// </summary>
    public void Refresh(IContext context)
    {
        _isActive = context is ActiveContext;
        _ground.Change(_isActive ? new Paper(Corner.LargeCard) : new Panel(Corner.LargeCard), isPaper: _isActive);
        _activation.Apply(_isActive ? _activation.length : 0);
        // Other contexts have no count, so the default value replaces one left from an active
        // card.
        SetTotalBadgesCount((context as ActiveContext)?.totalBadgesCount ?? default);
        _captionText.text = context switch
        {
            ActiveContext or OnboardingContext => Texts.Get("PveLobbyText"),
            LockedByTotalClubPointsContext locked => Texts.Get("PveLobbyLocked", locked.requiredTotalClubPoints),
            KilledContext => Texts.Get("PveLobbyKilled"),
            _ => throw new ArgumentOutOfRangeException(nameof(context))
        };
    }

    public void SetTotalBadgesCount(BadgesCount count) => _counterBadgeWidget.SetBadge(count);

    /// <summary>The lock springs open, and the host comes up.</summary>
    public void ChangeContext(ActiveContext context)
    {
        // Comes first, as it sets the caption, the badge and the flag that OnEnabled reads; the
        // clip then runs over the finished pose.
        Refresh(context);
        _sparks.Play();
        StartProcedure(_activation.Play(new CancellationToken()));
    }

    // another screen may have cut the show short
    protected override void OnEnabled()
    {
        // False before the first Refresh and for a card that is not active, whose pose is then
        // left alone.
        if (_isActive)
            _activation.Apply(_activation.length);
    }

    protected override Node Build()
    {
        var look = EpisodeLook.all[0];
        var host = Drawing(look.character, HostSize, HostSize).At(Anchor.Bottom);
        var shade = Veil(.45f);
        var padlock = Icon("lock", 130).At(Anchor.Center);
        // The padlock shakes, swells to 1.25 and shrinks to nothing by .6, while the shade fades
        // and the host rises from 330 below its place.
        _activation
            .Track(value => padlock.Turn(value), (0, 0), (.1f, 12), (.2f, -12), (.3f, 10), (.4f, 0))
            .Track(value => padlock.Scale(value), (.3f, 1), (.45f, 1.25f), (.6f, 0))
            .Track(value => shade.alpha = value, 1, 0, .4f, .8f)
            .Track(value => host.rect.anchoredPosition = new(0, value), -HostSize, 0, .6f, ease: Ease.Out);
        // The card is 392 high: 196 for the caption and 196 for the picture above it. The host of
        // 330 is taller than that, so the mask cuts it off. The sparks sit 98 above the middle of
        // the card, which is the middle of the picture.
        return Clickable(Box(
                Box(Box(Box().Fill().On(look.background), host, shade, padlock).Fill(0, 0, 0, CaptionHeight).With<Mask>()).Fill().Rounded(Corner.LargeCard),
                Column(Text("PveLobbyTitle", Title), Text("", Body).As(out _captionText)).Stretch().Spacing(Space.Tiny).Padding(Space.Padding, 0)
                    .Anchor(0, 0, 1, 0).Pivot(.5f, 0).Height(CaptionHeight),
                Sparks(Palette.honey, out _sparks).At(Anchor.Center, 0, CaptionHeight / 2),
                New(out _counterBadgeWidget)))
            .As(out _ground).Size(Width, 2 * CaptionHeight).As(out _clickRegistrator)
            .WithToolTip(Direction.Down, "PveLobbyKilledToolTip", out _killedToolTipSetup)
            .WithToolTip(Direction.Down, "PveLobbyLockedToolTip", out _unAvailableToolTipSetup);
    }

    public sealed record KilledContext : IContext;

    public sealed record OnboardingContext : IContext;

    public sealed record LockedByTotalClubPointsContext(int requiredTotalClubPoints) : IContext;

    public sealed record ActiveContext(BadgesCount totalBadgesCount) : IContext;
}
