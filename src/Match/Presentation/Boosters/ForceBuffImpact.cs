using System.Numerics;
using Common.Core.Camera;
using Common.Core.Common.Ui;
using static Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using ControlState = Common.Core.Components.ControlState;
using CoreParametersBooster = Common.Core.Components.CoreParametersBooster;
using CueBall = Common.Core.Components.CueBall;
using DraggingBall = Common.Core.Components.DraggingBall;

namespace Common.Pool.Core.Processes.CoreParametersBoosters;

/// <param name="controllingParticipantModel">Whose booster counts.</param>
/// <param name="coreParametersBoosterModels">By participant.</param>
/// <param name="draggingBallModel">Hides the badge during a drag.</param>
/// <param name="controlStateModel">The badge belongs to aiming.</param>
public sealed class ForceBuffImpactContextFactory(ControllingParticipant.IModel controllingParticipantModel,
    IReadOnlyList<CoreParametersBooster.IModel> coreParametersBoosterModels, DraggingBall.IModel draggingBallModel,
    ControlState.IModel controlStateModel)
{
    private CoreParametersBooster.IModel boosterModel => coreParametersBoosterModels[controllingParticipantModel.controllingIndex];

    public bool IsForceBuffImpactWidgetActive() =>
        !draggingBallModel.dragging
        && controlStateModel.state == ControlState.State.Controlling
        && boosterModel.hasBooster
        && boosterModel.TryGetEffectView<FirstStrikeForceBuffEffect>(out var effect)
        && effect.isActive;

    public CoreParametersBuffImpactWidget.Context? GetForceBuffImpactWidgetContext() =>
        boosterModel.hasBooster && boosterModel.TryGetEffectView<FirstStrikeForceBuffEffect>(out var effect)
            ? new CoreParametersBuffImpactWidget.Context
            {
                buffIcon = effect.buffIcon,
                backgroundGradient = effect.buffBackgroundGradient,
                impactValueText = FormatImpactValue(effect.effectValue),
            }
            : null;

    public static string FormatImpactValue(float value) => BuffImpactText.Format(value);
}

/// <summary>Shows beside the cue ball what the booster adds to the force of the first strike.</summary>
public sealed class ForceBuffImpactRefresher
{
    // in radii of the cue ball on the screen
    private static readonly Vector2 _forceBuffImpactWidgetOffset = new(-1.58f, 3.91f);

    private readonly ICoreParametersBuffImpactWidget _coreParametersBuffImpactWidget;
    private readonly IReadOnlyList<CoreParametersBooster.IEvents> _coreParametersBoosterEvents;
    private readonly DraggingBall.IEvents _draggingBallEvents;
    private readonly ControlState.IEvents _controlStateEvents;
    private readonly ForceBuffImpactContextFactory _forceBuffImpactContextFactory;
    private readonly IBilliardCamera _camera;
    private readonly ControllingParticipant.IEvents _controllingParticipantEvents;
    private readonly CueBall.IModel _cueBallModel;
    private bool _isEffectActiveDirty;
    private bool _isEffectActive;

    public ForceBuffImpactRefresher(ICoreParametersBuffImpactWidget coreParametersBuffImpactWidget,
        IReadOnlyList<CoreParametersBooster.IEvents> coreParametersBoosterEvents, DraggingBall.IEvents draggingBallEvents,
        ControlState.IEvents controlStateEvents, ControllingParticipant.IEvents controllingParticipantEvents,
        CueBall.IModel cueBallModel, ForceBuffImpactContextFactory forceBuffImpactContextFactory, IBilliardCamera camera)
    {
        _coreParametersBuffImpactWidget = coreParametersBuffImpactWidget;
        _coreParametersBoosterEvents = coreParametersBoosterEvents;
        _draggingBallEvents = draggingBallEvents;
        _controlStateEvents = controlStateEvents;
        _controllingParticipantEvents = controllingParticipantEvents;
        _cueBallModel = cueBallModel;
        _forceBuffImpactContextFactory = forceBuffImpactContextFactory;
        _camera = camera;
        foreach (var events in _coreParametersBoosterEvents)
            events.onEffectActiveChanged += OnEffectActiveChanged;
        _draggingBallEvents.onDragStateChanged += SetDirty;
        _controlStateEvents.onControlStateChanged += SetDirty;
        _controllingParticipantEvents.onChanged += OnControllingParticipantChanged;
        UpdateEffectActive();
    }

    public void Deinitialize()
    {
        _controllingParticipantEvents.onChanged -= OnControllingParticipantChanged;
        _controlStateEvents.onControlStateChanged -= SetDirty;
        _draggingBallEvents.onDragStateChanged -= SetDirty;
        foreach (var events in _coreParametersBoosterEvents)
            events.onEffectActiveChanged -= OnEffectActiveChanged;
    }

    public void Tick()
    {
        if (_isEffectActiveDirty)
        {
            UpdateEffectActive();
            _isEffectActiveDirty = false;
        }
        if (_isEffectActive)
            UpdatePosition();
    }

    private void UpdateEffectActive()
    {
        _isEffectActive = _forceBuffImpactContextFactory.IsForceBuffImpactWidgetActive();
        _coreParametersBuffImpactWidget.sceneObject.SetActive(_isEffectActive);
    }

    private void UpdatePosition()
    {
        var ball = _cueBallModel.ball!;
        var position = ball.viewTransform.position;
        var offset = _camera.GetScreenBallRadius(ball.radius, position) * _forceBuffImpactWidgetOffset;
        _coreParametersBuffImpactWidget.sceneObject.transform.position = new Vector3(_camera.GetScreenPosition(position) + offset, 0);
    }

    private void SetDirty() => _isEffectActiveDirty = true;

    private void OnEffectActiveChanged(Type effect, bool isActive) =>
        _isEffectActiveDirty |= effect == typeof(FirstStrikeForceBuffEffect);

    private void OnControllingParticipantChanged()
    {
        if (_forceBuffImpactContextFactory.GetForceBuffImpactWidgetContext() is { } context)
            _coreParametersBuffImpactWidget.Prepare(context);
    }
}
