/*
 * Draws one unit of energy as a faint icon that stays visible, under a full one that Prepare
 * switches on or off.
 */
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Assistants;

public sealed class CoreAssistantEnergyValue : KelvoBehavior
{
    private const float Size = 30;

    private SceneObject _activeEffectGo;

    public void Prepare(bool isActive) => _activeEffectGo.SetActive(isActive);

    protected override Node Build() => Stack(Icon("energy", Size).Alpha(.25f), Icon("energy", Size).As(out _activeEffectGo)).Size(Size, Size);
}
