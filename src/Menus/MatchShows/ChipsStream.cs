using System.Numerics;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MatchShows;

/// <summary>A handful of chips that a clip throws from one thing on the screen to another.</summary>
public sealed class ChipsStream : KelvoBehavior
{
    private const int Chips = 9;

    /// <summary>The part of the whole time that one chip is under way.</summary>
    private const float Flight = .5f;

    private readonly Node[] _chips = new Node[Chips];

    public void AddTo(Clip clip, RectTransform from, RectTransform to, float begin, float end)
        => clip.Track(progress => Show(from, to, progress), 0, 1, begin, end, Ease.Linear);

    protected override Node Build() => Box([.. Enumerable.Range(0, Chips).Select(i => Icon("coin", 64).Active(false).As(out _chips[i]))]).Fill();

    private void Show(RectTransform from, RectTransform to, float progress)
    {
        for (var i = 0; i < Chips; i++)
        {
            var way = (progress - (1 - Flight) * i / (Chips - 1)) / Flight;
            if (!_chips[i].Active(way is > 0 and < 1).sceneObject.activeSelf)
                continue;
            var (start, end) = (from.worldRect.center, to.worldRect.center);
            var height = Vector2.Distance(start, end) * (.15f + .1f * (i % 3)) * MathF.Sin(way * MathF.PI);
            var place = Vector2.Lerp(start, end, Ease.InOut(way));
            _chips[i].rect.position = new(place.X, place.Y + height, 0);
        }
    }
}
