using System.Numerics;
using Common.Core.Visualizers.Cue;

namespace Client.Core.IntroTutorial;

/// <summary>Shows arrows around the cue ball while the player turns the cue.</summary>
public sealed class PlayAssistTutorialAdapter
{
    private readonly ICueRotationArrows _cueRotationArrows;
    private readonly Billiard _billiard;
    private bool _isCueAngleChanging;

    public PlayAssistTutorialAdapter(ICueRotationArrows cueRotationArrows, Billiard billiard)
    {
        _cueRotationArrows = cueRotationArrows;
        _billiard = billiard;
        _billiard.cueAngleEvents.onStartLocalAngleChange += OnStartLocalAngleChange;
        _billiard.cueAngleEvents.onStopLocalAngleChange += OnStopLocalAngleChange;
        Tick();
    }

    public void Deinitialize()
    {
        _billiard.cueAngleEvents.onStartLocalAngleChange -= OnStartLocalAngleChange;
        _billiard.cueAngleEvents.onStopLocalAngleChange -= OnStopLocalAngleChange;
    }

    public void Tick()
    {
        var isVisible = _isCueAngleChanging && _billiard.playAssistModel.playAssistEnabled;
        _cueRotationArrows.sceneObject.SetActive(isVisible);
        if (!isVisible)
            return;
        if (_billiard.cueBallModel.ball is { } ball)
            _cueRotationArrows.SetPosition(ball.viewTransform.position);
        _cueRotationArrows.SetRotation(
            Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians((float)_billiard.cueAngleModel.angle)));
    }

    private void OnStartLocalAngleChange() => ChangeCueAngle(true);

    private void OnStopLocalAngleChange() => ChangeCueAngle(false);

    private void ChangeCueAngle(bool isChanging)
    {
        _isCueAngleChanging = isChanging;
        Tick();
    }
}
