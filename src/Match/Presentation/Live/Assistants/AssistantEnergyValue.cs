/*
 * Draws a faint energy icon under a full one; Refresh switches only the upper, so a used piece
 * still shows its place.
 */
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pool8.UI;

/// <summary>One piece of energy, which may be used up.</summary>
public sealed class AssistantEnergyValue : KelvoBehavior
{
    public const float Size = 30;

    private SceneObject _activeEffect;

    public void Refresh(bool isActive) => _activeEffect.SetActive(isActive);

    protected override Node Build() => Stack(Icon("energy", Size).Alpha(.25f), Icon("energy", Size).As(out _activeEffect)).Size(Size, Size);
}
