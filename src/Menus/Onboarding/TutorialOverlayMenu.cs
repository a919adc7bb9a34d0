using System.Numerics;
using Art.Theme;
using Common.Ui.Buttons;
using Common.Ui.StencilHole;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using QuarnMobile.Ui.RectTransformUtilities;
using static Orvex.Nodes;
using static Ui.Templates.Parts;
using Follower = QuarnMobile.Ui.Widgets.SelfPositionActualize.PreparableSelfPositionActualizeWidget;

namespace Client.Ui.TutorialOverlay;

/// <summary>Lies over the lobby's menus. Without its curtain and its button it takes no press.</summary>
[Original("Prefabs/Menus/TutorialOverlayMenu")]
public sealed class TutorialOverlayMenu : BaseMenu, IMenu, IPointerClick
{
    private UiInputClickRegistrator _fullScreenClickRegistrator;
    private CurtainOverlayWidget _curtainOverlayWidget;
    private Follower _stencilHolePrefab;
    private Vector2 _clickPlace;

    public IUiInputClickRegistrator fullScreenClickRegistrator => _fullScreenClickRegistrator;

    public void Prepare()
    {
        Clear();
        DisableCurtain();
        DisableFullScreenButton();
    }

    public void Clear() => _curtainOverlayWidget.Clear();

    public void ClearHoles() => _curtainOverlayWidget.ClearHoles();

    public void ClearOverlays() => _curtainOverlayWidget.ClearOverlays();

    public void EnableCurtain() => _curtainOverlayWidget.EnableCurtain();

    public void DisableCurtain() => _curtainOverlayWidget.DisableCurtain();

    public void LiftCurtain() => _curtainOverlayWidget.LiftCurtain();

    public void EnableFullScreenButton() => _fullScreenClickRegistrator.sceneObject.SetActive(true);

    /// <summary>The full-screen button takes the clicks that are meant for what it covers.</summary>
    public bool IsClickMeantFor(RectTransform button) => button.ContainsScreenPoint(_clickPlace);

    public void DisableFullScreenButton() => _fullScreenClickRegistrator.sceneObject.SetActive(false);

    public Follower AddFollowingStencilHole(RectTransform target) => _curtainOverlayWidget.AddFollowingStencilHole(_stencilHolePrefab, target);

    public Follower AddFollowingStencilHole(IRectTransformProvider target) => _curtainOverlayWidget.AddFollowingStencilHole(_stencilHolePrefab, target);

    public void RemoveStencilHole(Follower hole) => _curtainOverlayWidget.RemoveStencilHole(hole);

    public T AddFollowingOverlayItem<T>(T prefab, RectTransform target) where T : Follower => _curtainOverlayWidget.AddFollowingOverlayItem(prefab, target);

    public T AddFollowingOverlayItem<T>(T prefab, IRectTransformProvider target) where T : Follower => _curtainOverlayWidget.AddFollowingOverlayItem(prefab, target);

    public T AddOverlayItem<T>(T prefab) where T : Component => _curtainOverlayWidget.AddOverlayItem(prefab);

    public void RemoveOverlayItem(Component item) => _curtainOverlayWidget.RemoveOverlayItem(item);

    public void OnPointerClick(PointerEvent pointer) => _clickPlace = pointer.position;

    public override void ShowExample()
    {
        Prepare();
        EnableCurtain();
        new Node(sceneObject).Add(BigButton(Start, "LobbyPlay").Width(300).At(Anchor.Center).As(out RectTransform target));
        target.SetAsFirstSibling();
        Original(static () => new TutorialHint("HintStartUnlock"), out var hint);
        Original(out HelperHand hand);
        AddFollowingStencilHole(target);
        AddFollowingOverlayItem(hint, target);
        AddFollowingOverlayItem(hand, target);
        base.ShowExample();
    }

    protected override Node Build()
    {
        Original(Hole, out _stencilHolePrefab);
        return Overlay(
            New(out _curtainOverlayWidget).Fill(),
            Clickable(Veil(0).Add(Text("ClickToContinue", Strong).At(Anchor.Bottom, 0, Space.Snug))).As(out _fullScreenClickRegistrator));
    }
}
