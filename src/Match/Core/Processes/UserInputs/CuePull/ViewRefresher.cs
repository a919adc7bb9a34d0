using Common.Core.Components.ControlState;
using Common.Core.Processes.UserInputs.Api;
using Core.Configs.Cues;
using QuarnMobile.MathHelpers;
using CuePullComponent = Common.Core.Components.CuePull;

namespace Common.Core.Processes.UserInputs.CuePull;

/// <summary>Draws the cue on the force control: pulled back, and forward again during the stroke.</summary>
public sealed class ViewRefresher
{
    private readonly CuePullComponent.IModel _cuePullModel;
    private readonly CuePullComponent.IEvents _cuePullEvents;
    private readonly IModel _controlStateModel;
    private readonly IEvents _controlStateEvents;
    private readonly ICuePullInputView _cuePullInputView;
    private readonly ICueForceInputView? _cueForceInputView;
    private readonly float _cueHitDelay;
    private readonly CuesConfig _cuesConfig;
    private bool _hitting;
    private float _hittingDelay;

    // how much of the pull is left
    private float _cuePullAnimationPercent;
    private bool _forceViewDirty;

    public ViewRefresher(CuePullComponent.IModel cuePullModel, CuePullComponent.IEvents cuePullEvents, IModel controlStateModel,
        IEvents controlStateEvents, ICuePullInputView cuePullInputView, ICueForceInputView? cueForceInputView, float cueHitDelay,
        CuesConfig cuesConfig)
    {
        _cuePullModel = cuePullModel;
        _cuePullEvents = cuePullEvents;
        _controlStateModel = controlStateModel;
        _controlStateEvents = controlStateEvents;
        _cuePullInputView = cuePullInputView;
        _cueForceInputView = cueForceInputView;
        _cueHitDelay = cueHitDelay;
        _cuesConfig = cuesConfig;
        _cuePullEvents.onCuePullChanged += OnCuePullChanged;
        _controlStateEvents.onControlStateChanged += OnControlStateChanged;
        UpdateCuePullView();
    }

    public void Deinitialize()
    {
        _cuePullEvents.onCuePullChanged -= OnCuePullChanged;
        _controlStateEvents.onControlStateChanged -= OnControlStateChanged;
    }

    public void Tick(float deltaTime)
    {
        if (_hitting && _hittingDelay > 0)
        {
            _hittingDelay -= deltaTime;
            _cuePullAnimationPercent =
                _cuePullInputView.hitMovementCurve.Evaluate(Math.Clamp(1 - _hittingDelay / _cueHitDelay, 0, 1));
            UpdateCuePullView();
        }
        if (!_forceViewDirty || _cueForceInputView == null)
            return;
        _forceViewDirty = false;
        UpdateCueForceView(_cueForceInputView);
    }

    private void OnCuePullChanged()
    {
        _forceViewDirty = true;
        _hittingDelay = 0;
        _cuePullAnimationPercent = 1;
        UpdateCuePullView();
    }

    private void OnControlStateChanged()
    {
        var hitting = _controlStateModel.state == State.Hitting;
        if (hitting == _hitting)
            return;
        _hitting = hitting;
        if (hitting)
            _hittingDelay = _cueHitDelay;
        else
            _cuePullAnimationPercent = 1;
    }

    private void UpdateCuePullView()
    {
        var position = _cuePullInputView.defaultLocalPosition;
        position.Y -= Math.Clamp(_cuePullModel.cuePullValue * _cuePullAnimationPercent, 0, 1) * _cuePullInputView.maxOffset;
        _cuePullInputView.SetCuePosition(position);
    }

    private void UpdateCueForceView(ICueForceInputView view)
    {
        var remap = _cuesConfig.cueParameterViewRemapForce;
        var force = (int)MathF.Round(Remapper.Remap((float)_cuePullModel.rawForce, remap));
        view.SetForceValue(force, force / remap[^1].target);
    }
}
