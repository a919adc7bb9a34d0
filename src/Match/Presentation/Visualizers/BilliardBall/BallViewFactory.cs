using Orvex;

namespace Common.Core.BilliardBall;

/// <summary>Puts balls on the table and takes them away.</summary>
public sealed class BallViewFactory : KelvoBehavior, IBallViewFactory
{
    /// <summary>That of the table on which the balls will lie.</summary>
    public Func<BallsLightingConfig>? lighting { get; set; }

    public IBallView Create(BallViewContext context)
    {
        var ball = context.viewPrefab.Instantiate(transform).GetComponent<BallView>()!;
        ball.sceneObject.name = context.ballViewId;
        ball.transform.position = context.initialPosition;
        ball.transform.rotation = context.rotation;
        ball.SetRadius(context.radius);
        ball.SetTexture(context.texture);
        if (lighting != null)
            ball.SetLighting(lighting());
        ball.SetFrozenOverlay(context.frozenOverlaySprite, true);
        return ball;
    }

    public void Destroy(Transform ball) => ball.sceneObject.Destroy();

    /// <summary>A scene that is used again begins without the balls of the last match.</summary>
    protected override void OnCreated()
    {
        while (transform.childCount > 0)
            transform.GetChild(0).sceneObject.Destroy();
    }
}
