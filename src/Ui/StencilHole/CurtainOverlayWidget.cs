/*
 * Runs a curtain that is on, fading or off, and fills two roots with what callers add: holes under
 * one, explaining items under the other. Enabling makes the curtain opaque and blocking; lifting
 * only stops the blocking, which the update takes as its sign to fade. Neither disabling nor
 * lifting removes holes or items, so callers remove them one by one or clear a whole root.
 */
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.RectTransformUtilities;
using QuarnMobile.Ui.Widgets.SelfPositionActualize;

namespace Common.Ui.StencilHole;

/// <summary>Darkens the screen and takes its presses, but for the holes in it, and carries what explains them.</summary>
public sealed partial class CurtainOverlayWidget : KelvoBehavior
{
    private const float LiftSeconds = .25f;

    private CanvasGroup _curtain;
    private SceneObject _holesRoot;
    private SceneObject _overlaysRoot;

    public void EnableCurtain()
    {
        // Alpha and blocking are both set again because an earlier lift leaves them at a faded
        // value and false.
        _curtain.sceneObject.SetActive(true);
        (_curtain.alpha, _curtain.blocksRaycasts) = (1, true);
    }

    public void DisableCurtain() => _curtain.sceneObject.SetActive(false);

    /// <summary>Lets presses through at once, but fades: else the screen would flare up before what a click has opened.</summary>
    public void LiftCurtain() => _curtain.blocksRaycasts = false;

    public T AddStencilHole<T>(T prefab) where T : Component => prefab.Instantiate(_holesRoot.transform);

    public SceneObject AddStencilHole(SceneObject prefab) => prefab.Instantiate(_holesRoot.transform);

    public T AddOverlayItem<T>(T prefab) where T : Component => prefab.Instantiate(_overlaysRoot.transform);

    public SceneObject AddOverlayItem(SceneObject prefab) => prefab.Instantiate(_overlaysRoot.transform);

    public void RemoveStencilHole(Component hole) => hole.sceneObject.Destroy();

    public void RemoveStencilHole(SceneObject hole) => hole.Destroy();

    public void RemoveOverlayItem(Component item) => item.sceneObject.Destroy();

    public void RemoveOverlayItem(SceneObject item) => item.Destroy();

    public T AddFollowingStencilHole<T>(T prefab, RectTransform target) where T : PreparableSelfPositionActualizeWidget
        => AddFollowingStencilHole(prefab, target.ToRectTransformProvider());

    /// <summary>
    /// Added under the holes' root first and only then prepared with its target; the returned
    /// instance is what RemoveStencilHole needs later.
    /// </summary>
    public T AddFollowingStencilHole<T>(T prefab, IRectTransformProvider target) where T : PreparableSelfPositionActualizeWidget
        => Follow(AddStencilHole(prefab), target);

    public T AddFollowingOverlayItem<T>(T prefab, RectTransform target) where T : PreparableSelfPositionActualizeWidget
        => AddFollowingOverlayItem(prefab, target.ToRectTransformProvider());

    public T AddFollowingOverlayItem<T>(T prefab, IRectTransformProvider target) where T : PreparableSelfPositionActualizeWidget
        => Follow(AddOverlayItem(prefab), target);

    public void Clear()
    {
        ClearHoles();
        ClearOverlays();
    }

    public void ClearHoles() => _holesRoot.transform.DestroyChildren();

    public void ClearOverlays() => _overlaysRoot.transform.DestroyChildren();

    protected override void OnUpdate()
    {
        // Blocking doubles as the state: while it is true the curtain stands still, and once
        // inactive there is nothing left to fade.
        if (_curtain.blocksRaycasts || !_curtain.sceneObject.activeSelf)
            return;
        // At 60 frames a second each frame takes off 1/60/.25, about .067, so the fade lasts some
        // 15 frames.
        _curtain.alpha -= frame.unscaledDeltaTime / LiftSeconds;
        // Switches the curtain off when alpha is used up, which also ends this work through the
        // check above.
        _curtain.sceneObject.SetActive(_curtain.alpha > 0);
    }

    private static T Follow<T>(T item, IRectTransformProvider target) where T : PreparableSelfPositionActualizeWidget
    {
        item.Prepare(target);
        return item;
    }
}
