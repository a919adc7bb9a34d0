using Orvex;

namespace Common.Core.Common.Ui;

/// <summary>A badge that tells what a buff is worth. Others show, hide and move it.</summary>
public interface ICoreParametersBuffImpactWidget
{
    SceneObject sceneObject { get; }
    void Prepare(CoreParametersBuffImpactWidget.Context context);
    void SetImpactValueText(string text);
}
