/*
 * Runs a tween at each enabling that scales the node from nothing to a little over its full size
 * and back to it.
 */
using System.Numerics;
using Orvex;
using QuarnMobile.Ui.GuiElemetns;

namespace Ui.Templates;

/// <summary>Jumps into view whenever its object comes on.</summary>
public sealed class Popping : KelvoBehavior
{
    private const float Seconds = .26f;

    private static readonly Curve _scale = new((0, 0), (.6f, 1.12f), (1, 1));

    protected override void OnEnabled() => StartProcedure(new Tween(_scale.Evaluate).Play(Seconds, SetScale));

    /// <summary>
    /// Disabling can cut the tween short, so the full scale is put back.
    /// </summary>
    protected override void OnDisabled() => SetScale(1);

    private void SetScale(float scale) => rect.localScale = new Vector3(scale, scale, 1);
}
