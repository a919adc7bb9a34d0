using System.Numerics;
using Art.Avatars;
using Orvex;

namespace Ui.Templates;

using static Nodes;

/// <summary>Animals from the chest up, and how they move.</summary>
public static class Figures
{
    public const float BreathSeconds = 3.6f;

    private const int Winking = 1;
    private const int Blinking = 2;

    /// <summary>Its pictures differ by the number of closed eyes. It turns around the middle of its lower edge.</summary>
    public static Node Figure(string animal, float size)
        => Box(Enumerable.Range(0, 3).Select(closedEyes => Image(new Figure(animal, closedEyes).ToSprite(size, size)).Fill()).ToArray())
            .Pivot(.5f, 0).Name(animal);

    /// <summary>For clips that last <see cref="BreathSeconds"/>.</summary>
    public static Clip Breathe(this Clip clip, RectTransform figure) => clip
        .Track(value => figure.localScale = new Vector3(1, value, 1), (0, 1), (BreathSeconds / 2, 1.02f), (BreathSeconds, 1))
        .Track(value => Turn(figure, value), (0, 0), (BreathSeconds / 2, -1.5f), (BreathSeconds, 0))
        .Switch(isClosed => CloseEyes(figure, isClosed ? Blinking : 0), 2.4f, 2.52f);

    /// <summary>With the head to one side.</summary>
    public static Clip Wink(this Clip clip, RectTransform figure, float begin) => clip
        .Track(value => Turn(figure, value), (begin - .25f, 0), (begin, 6), (begin + .55f, 6), (begin + .85f, 0))
        .Switch(isClosed => CloseEyes(figure, isClosed ? Winking : 0), begin, begin + .45f);

    private static void Turn(RectTransform figure, float degrees) => figure.localEulerAngles = new Vector3(0, 0, degrees);

    private static void CloseEyes(RectTransform figure, int count)
    {
        for (var i = 0; i < figure.childCount; i++)
            figure.GetChild(i).sceneObject.SetActive(i == count);
    }
}
