using System.Collections;
using System.Numerics;
using Client.Ui.Roads;
using Orvex;
using Quarn;

namespace Client.Ui;

/// <summary>How the player's row rises on a board: it lifts off its old place, flies with the list to the new one and settles there.</summary>
internal static class RowClimb
{
    private const float LiftSeconds = .4f;
    private const float LiftedScale = 1.04f;
    private const float LeastSeconds = .6f;
    private const float MostSeconds = 2;

    public static IEnumerator Lift(RectTransform row) => Scale(row, 1, LiftedScale);

    public static IEnumerator Settle(RectTransform row) => Scale(row, LiftedScale, 1);

    /// <param name="part">Of the board that it passes; more takes longer.</param>
    /// <param name="staysIfSeen">The list rests if the whole of the new place is in view.</param>
    /// <param name="onFlight">For the rows that make room, from 0 to 1.</param>
    public static IEnumerator Fly(
        RectTransform row, RectTransform from, RectTransform to, ScrollView board, float part, bool staysIfSeen = false, Action<float>? onFlight = null)
    {
        var (start, view, place) = (board.verticalNormalizedPosition, board.viewport.worldRect, to.worldRect);
        var isSeen = place.yMin >= view.yMin && place.yMax <= view.yMax;
        var end = staysIfSeen && isSeen ? start : board.GetChildCenteredOnViewportNormalizedValue(to);
        return Pace.calm.Play(float.Lerp(LeastSeconds, MostSeconds, part), way =>
        {
            board.verticalNormalizedPosition = float.Lerp(start, end, way);
            row.position = Vector3.Lerp(from.position, to.position, way);
            onFlight?.Invoke(way);
        });
    }

    private static IEnumerator Scale(RectTransform row, float from, float to) =>
        Pace.calm.Play(LiftSeconds, value => row.localScale = new(float.Lerp(from, to, value)));
}
