using System.Numerics;
using Art.Clubs;
using Art.Theme;
using Orvex;
using Ui.Templates;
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
    private const float LampSize = 420;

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
            .Spacing(Gap).At(Anchor.Left).As(out _widgetsAnchor)
            .Add(Lamp(Anchor.Left, -1), Lamp(Anchor.Right, 1));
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

    /// <summary>Hangs where a further card would stand, so that neither end of the row looks out on nothing.</summary>
    private static Node Lamp(Anchor end, int side)
    {
        var cord = Box().Anchor(.5f, 1, .5f, 1).Pivot(.5f, 0).Size(LampSize * .0144f, LampSize).With<Image>(line => line.color = Palette.brass.Darker(18).ToColor());
        return Icon("lamp", LampSize).Add(cord).Alpha(.3f).At(end, side * (Step + Space.Wide - MatchEntryCard.Width / 2 + LampSize / 2));
    }

    private void TurnPage(int entries)
    {
        if (_scrollRect.horizontal)
            ScrollBy(entries);
    }

    /// <summary>The scroll view's own steps are too short to get away from the entry on which the row settles.</summary>
    private sealed class WheelSteps : Component, IWheel
    {
        // of a notch: touchpads send small parts
        private float _rest;

        public event Action<int>? onStep;

        public void OnWheel(Vector2 delta)
        {
            _rest -= delta.Y;
            var steps = (int)_rest;
            _rest -= steps;
            if (steps != 0)
                onStep?.Invoke(steps);
        }
    }
}
