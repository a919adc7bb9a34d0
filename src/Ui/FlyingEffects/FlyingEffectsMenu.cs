/*
 * Owns one widget pool for each effect type, lends widgets through StartWidget and takes them back
 * through StopWidget. Prepare must run before either, since the pools are null until then, and it
 * needs the prefab list that Build fills. ShowExample prepares the pools itself and flies every
 * type side by side.
 */
using System.Collections;
using Common.Ui.Graphics.FlyingParticles;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using QuarnMobile.Ui.PooledScroll;

namespace Common.FlyingEffects;

/// <summary>Lies over all other menus and lends the widgets that fly there.</summary>
public sealed partial class FlyingEffectsMenu : BaseMenu, IMenu
{
    private RectTransform _poolRoot;
    private List<TypedFlyingWidget> _typedFlyingWidgetPrefabs;
    private Dictionary<FlyingWidgetType, WidgetPool<TargetParticlesFlyingWidget>>? _widgetPools;

    public void Prepare()
    {
        var factory = new ActivationWidgetPoolFactory();
        // A second call keeps the existing pools, and with them the widgets that are still lent
        // out.
        _widgetPools ??= _typedFlyingWidgetPrefabs.ToDictionary(
            typed => typed.type, typed => new WidgetPool<TargetParticlesFlyingWidget>(_poolRoot, typed.prefab, factory));
    }

    public TargetParticlesFlyingWidget StartWidget(FlyingWidgetType flyingWidgetType) => _widgetPools![flyingWidgetType].Get();

    /// <summary>
    /// The type must be the one the widget was taken with, or it ends up in the pool of another
    /// kind.
    /// </summary>
    public void StopWidget(TargetParticlesFlyingWidget infoWidget, FlyingWidgetType type) => _widgetPools![type].Release(infoWidget);

    /// <summary>All kinds, again and again.</summary>
    public override void ShowExample()
    {
        base.ShowExample();
        Prepare();
        foreach (var type in Enum.GetValues<FlyingWidgetType>())
            StartProcedure(FlyAcross(type));
    }

    private IEnumerator FlyAcross(FlyingWidgetType type)
    {
        // Gives each type its own lane: with ten prefabs, type 0 flies at 0.05 of the height and
        // type 9 at 0.95.
        var height = ((int)type + .5f) / _typedFlyingWidgetPrefabs.Count;
        new Node(_poolRoot.sceneObject).Add(
            Nodes.Box().Anchor(.2f, height, .2f, height).As(out RectTransform start),
            Nodes.Box().Anchor(.8f, height, .8f, height).As(out RectTransform finish));
        var widget = StartWidget(type);
        // Has no end of its own: the same widget starts over once it has finished, with a check on
        // each step of the procedure.
        while (true)
        {
            widget.StartFlying(new() { startPosition = start, finishPosition = finish, particlesCount = 8 });
            while (!widget.isFinished)
                yield return null;
        }
    }

    public sealed record TypedFlyingWidget(FlyingWidgetType type, TargetParticlesFlyingWidget prefab);

    /// <summary>The same values as in <see cref="FlyingEffectType"/>.</summary>
    public enum FlyingWidgetType
    {
        SoftChips = 0,
        Hard = 1,
        ClubPoints = 2,
        CuesProgressionPoints = 3,
        Comet = 4,
        AddAttempt = 5,
        RemoveAttempt = 6,
        PveEventLikes = 7,
        PveEventShipWheel = 8,
        Comet2 = 9,
    }
}
