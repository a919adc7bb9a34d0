using System.Numerics;
using Art.Clubs;
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Clubs;

[Original("Prefabs/Menus/ClubSelectionMatchMenu")]
partial class ClubSelectionMatchMenu
{
    /// <summary>Of the cards' middle from that of the screen. The menus that celebrate a club show its card at the same place.</summary>
    internal const float CardsY = -20;

    // cards beside the middle are smaller than their places
    private const float Gap = Space.Cards - 2 * MatchEntryCard.AsideInset;
    private const float Step = MatchEntryCard.Width + Gap;

    // beside the foot of the middle card, where its smaller neighbours leave room
    private const float ArrowsX = MatchEntryCard.Width / 2 + 84;
    private const float ArrowsY = CardsY - MatchEntryCard.Height / 2 - Space.Snug;

    public override void ShowExample()
    {
        Prepare(new Context
        {
            clubs = [.. Enumerable.Range(0, ClubLook.Count).Select(ClubExamples.CreateContext)],
            targetClubIndex = 2,
            tutorial = new Context.PlayMatchMotivation(),
        });
        base.ShowExample();
    }

    protected override Node Build()
    {
        var comingSoon = MatchEntryCard.Create(new ComingSoonPicture(), out _comingSoonClub,
            Spacer(),
            Text("ClubComingSoonTitle", CardTitle).Style(Centered),
            Text("ClubComingSoonText", Message).Style(Centered),
            Spacer());
        var row = Row(Row().Spacing(Gap).As(out _contentRoot), Box(comingSoon).Size(MatchEntryCard.Width, MatchEntryCard.Height))
            .Spacing(Gap).At(Anchor.Left).As(out _widgetsAnchor);
        // with a viewport of one card, the ends of the row come to rest in the middle of any window
        var viewport = Box(row, Box().Fill().As(out _poolRoot)).At(Anchor.Center, 0, CardsY).Size(MatchEntryCard.Width, MatchEntryCard.Height);
        var wheel = Box(viewport).Fill().With<TouchArea>().With<WheelSteps>(steps => steps.onStep += TurnPage);
        var root = Screen(
            Box(wheel).Fill().As(out _scrollRect),
            RoundButton(Other, "back", 88).At(Anchor.Center, -ArrowsX, ArrowsY).As(out _leftClickRegistrator),
            RoundButton(Other, "next", 88).At(Anchor.Center, ArrowsX, ArrowsY).As(out _rightClickRegistrator),
            New(static () => new MetaTutorialHintWidgetWithDelay("ClubPlayHint", -70), out _playMatchMotivationHint).Active(false),
            Box().Fill().With<TouchArea>().Active(false).As(out _block)).As(out _hintActivationSynchronizer);
        (_scrollRect.content, _scrollRect.viewport, _scrollRect.vertical) = (row.rect, viewport.rect, false);
        return root;
    }

    private void TurnPage(int entries)
    {
        if (_runningScrolls == 0 && _scrollRect.horizontal)
            ScrollBy(entries);
    }

    /// <summary>The scroll view's own steps are too short to get away from the entry on which the row settles.</summary>
    private sealed class WheelSteps : Component, IWheel
    {
        public event Action<int>? onStep;

        public void OnWheel(Vector2 delta) => onStep?.Invoke(-MathF.Sign(delta.Y));
    }
}
