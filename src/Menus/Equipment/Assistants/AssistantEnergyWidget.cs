using System.Collections;
using Art.Theme;
using Client.AnimationsHelpers;
using Client.Ui.ToolTips;
using Client.Ui.Views.Equipment;
using Common.CancellationToken;
using Common.Core.Pool8.UI;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>An assistant's energy as a row of cells, the additional ones behind the others.</summary>
public sealed class AssistantEnergyWidget(float cellSize) : KelvoBehavior, IExplained
{
    private const float EnergyAnimationDelay = .12f;

    private readonly AwaitedAnimation _rechargeAnimationOperation = new("Recharge operation is already running", "Recharge animation operation not finished yet");
    private readonly List<EnergyValue> _energyValues = [];
    private EnergyValue _energyValuePrefab;
    private EnergyElectricityEffect _electricityEffectPrefab;
    private RectTransform _energyValuesRoot;
    private RectTransform _additionalEnergyRoot;
    private RectTransform _additionalEnergyElectricityEffectRoot;
    private SceneObject _additionalEnergyContainerGo;
    private UiInputClickRegistrator _tooltipClickRegistrator;
    private SimpleAnimationController _simpleAnimationController;
    private Clip _startRechargeAnimationClip;
    private Clip _endRechargeAnimationClip;
    private Clip _fullEnergyAnimationClip;
    private ClipPlayer _outEnergyAnimation;
    private (int energyValue, int maxEnergy, int additionalEnergyCount)? _shown;

    public AssistantEnergyWidget() : this(AssistantEnergyValue.Size) { }

    public IClickRegistrator toolTipClickRegistrator => _tooltipClickRegistrator;
    public TitledToolTipWithIconSetup toolTipSetup { get; private set; }
    public int shownValue { get; private set; }

    /// <summary>One that the player lacks is shown full.</summary>
    public void Prepare(AssistantView.BaseState state)
        => Prepare((state as AssistantView.AvailableState)?.energyValue ?? state.maxEnergy, state.maxEnergy, state.additionalEnergyCount);

    /// <param name="maxEnergy">With the additional energy.</param>
    public void Prepare(int energyValue, int maxEnergy, int additionalEnergyCount)
    {
        // the animation of full cells mustn't begin again without news
        if (_shown == (energyValue, maxEnergy, additionalEnergyCount))
            return;
        _shown = (shownValue = energyValue, maxEnergy, additionalEnergyCount);
        _energyValues.Clear();
        _energyValues.AddRange(_energyValuesRoot.ResizeGrid(_energyValuePrefab, maxEnergy - additionalEnergyCount));
        _energyValues.AddRange(_additionalEnergyRoot.ResizeGrid(_energyValuePrefab, additionalEnergyCount));
        for (var i = 0; i < maxEnergy; i++)
            _energyValues[i].Prepare(i < energyValue);
        _additionalEnergyContainerGo.SetActive(additionalEnergyCount > 0);
        _additionalEnergyElectricityEffectRoot.ResizeGrid(_electricityEffectPrefab, Math.Max(energyValue + additionalEnergyCount - maxEnergy, 0));
        SetEnergyAnimation();
    }

    /// <summary>Fills the empty cells one after another.</summary>
    public IAsyncOperation PlayRechargeAnimation() => _rechargeAnimationOperation.Start(this, RechargeProcess());

    protected override void OnDisabled()
    {
        _rechargeAnimationOperation.Interrupt();
        _shown = null;
    }

    protected override Node Build()
    {
        Original(() => new EnergyValue(cellSize), out _energyValuePrefab);
        Original(() => new EnergyElectricityEffect(cellSize), out _electricityEffectPrefab);
        var cells = Row(
                Row().Spacing(Space.Tiny).As(out _energyValuesRoot),
                Row(
                    Sign("plus", 18),
                    Stack(
                        Row().Spacing(Space.Tiny).Align(Anchor.Left).Fill().As(out _additionalEnergyElectricityEffectRoot),
                        Row().Spacing(Space.Tiny).As(out _additionalEnergyRoot))).Spacing(Space.Tiny).As(out _additionalEnergyContainerGo))
            .Spacing(Space.Tiny).As(out _outEnergyAnimation);
        _outEnergyAnimation.Add("waiting", 1.8f).Loop().Track(value => cells.Scale(value), (0, 1), (.9f, .95f), (1.8f, 1));
        var node = Clickable(Row(cells)).On(new Art.Theme.Ribbon(Palette.room, Corner.Price))
            .Padding(Space.Small, Space.Tiny).As(out _tooltipClickRegistrator).As(out _simpleAnimationController);
        _fullEnergyAnimationClip = _simpleAnimationController.Clip(.4f, "full").Track(value => node.Scale(value), (0, 1), (.2f, 1.06f), (.4f, 1));
        _startRechargeAnimationClip = _simpleAnimationController.Clip(.2f, "start").Track(value => node.Scale(value), 1, 1.12f);
        _endRechargeAnimationClip = _simpleAnimationController.Clip(.2f, "end").Track(value => node.Scale(value), 1.12f, 1);
        toolTipSetup = new(node.rect, Direction.Up, Art.Icons.Icons.Sprite("energy"), "AssistantEnergyTitle", "AssistantEnergyInfo");
        return node;
    }

    private IEnumerator RechargeProcess()
    {
        var never = new CancellationToken();
        yield return _simpleAnimationController.PlayAnimationClip(_startRechargeAnimationClip, never);
        foreach (var cell in _energyValues.FindAll(cell => !cell.isFull))
        {
            cell.PlayRechargeAnimation();
            yield return new WaitSeconds(EnergyAnimationDelay);
        }
        yield return new WaitUntil(() => _energyValues.TrueForAll(cell => cell.isFull));
        yield return _simpleAnimationController.PlayAnimationClip(_endRechargeAnimationClip, never);
        SetEnergyAnimation();
    }

    private void SetEnergyAnimation()
    {
        var isFull = _energyValues is [.., { isFull: true }];
        _outEnergyAnimation.enabled = !isFull;
        if (!isFull)
            return;
        _simpleAnimationController.SetAnimationClip(_fullEnergyAnimationClip);
        _simpleAnimationController.SetNormalizedTimeWithStop(0);
        _simpleAnimationController.Play(1);
    }
}

/// <summary>One cell of energy.</summary>
public sealed class EnergyValue(float size) : KelvoBehavior
{
    private SimpleAnimationController _simpleAnimationController;

    public bool isFull => _simpleAnimationController.normalizedTime > .99f;

    public void Prepare(bool isActive) => _simpleAnimationController.SetNormalizedTimeWithStop(isActive ? 1 : 0);

    public void PlayRechargeAnimation() => _simpleAnimationController.Play(1);

    protected override Node Build()
    {
        var node = Stack(Icon("energy", size).Alpha(.25f), Icon("energy", size).As(out var bolt)).Size(size, size).As(out _simpleAnimationController);
        _simpleAnimationController.Clip(.26f).Track(value => bolt.Scale(value), (0, 0), (.16f, 1.4f), (.26f, 1));
        return node;
    }
}
