/*
 * Lays one sprite on the table for each enabled lamp, unpocketed ball and shadow picture, anew in
 * each late update. Balls come in through AddBall and leave through RemoveBall or Prepare. Sprites
 * are kept in a pool that grows on demand; those a frame doesn't need are disabled, not destroyed.
 */
using System.Numerics;
using Common.Core.Helpers;
using Common.Core.Visualizers.Table;
using Orvex;

namespace Common.Core.Visualizers.Shadows;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>Lays the shadows of all balls on the table, away from every lamp.</summary>
public sealed class ShadowsGenerator : KelvoBehavior, IShadows
{
    /// <summary>Less can't be seen.</summary>
    private const float SmallestAlpha = 1 / 256f;
    /// <summary>
    /// A lamp nearly straight above the ball gives no usable direction, so the shadow then stays
    /// unturned.
    /// </summary>
    private const float ShortestDirection = 0.001f;

    private readonly List<BilliardBall> _balls = [];
    private readonly List<SceneSprite> _sprites = [];

    public LightSourcePackConfig lightSourcePack { get; set; } = new();

    public void Prepare() => _balls.Clear();

    public void AddBall(BilliardBall ball)
    {
        // A ball added twice would get its shadow twice, and so a darker one.
        if (!_balls.Contains(ball))
            _balls.Add(ball);
    }

    public void RemoveBall(BilliardBall ball) => _balls.Remove(ball);

    /// <summary>After everything that moves balls.</summary>
    protected override void OnLateUpdate()
    {
        var used = 0;
        foreach (var light in lightSourcePack.lightSources)
            if (light.enabled)
                foreach (var ball in _balls)
                    if (!ball.pocketed)
                        Lay(light, ball.viewTransform.position, ref used);
        // Sprites left over from a frame with more shadows would otherwise stay on the table.
        for (var i = used; i < _sprites.Count; i++)
            _sprites[i].enabled = false;
    }

    private void Lay(LightSourcePackConfig.LightSource light, Vector3 ball, ref int used)
    {
        // The shadow lies at the table's height, whatever the height of the ball.
        var foot = ball with { Y = transform.position.Y };
        var away = ShadowHelper.GetShadowDirectionOnSurface(foot, light.center);
        var distance = away.Length();
        // Turns the z axis to the direction away from the lamp: for away = (1, 0, 0) the angle is
        // Atan2(1, 0), a quarter turn, which takes z to x.
        var facing = distance > ShortestDirection
            ? Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(away.X, away.Z)) : Quaternion.Identity;
        foreach (var config in light.shadows.shadowsConfigs)
        {
            if (config.sprite == null)
                continue;
            // With a radius of 10, a distance of 5 reads the curve at 0.5; from 10 on it is read
            // at 1.
            var alpha = config.maxColorIntensity * config.colorAlphaChanges.Evaluate(MathF.Min(distance / light.shadows.radius, 1));
            if (alpha < SmallestAlpha)
                continue;
            var sprite = GetSprite(used++);
            sprite.sprite = config.sprite;
            sprite.color = Color.White.WithAlpha(alpha);
            sprite.transform.position = foot + Vector3.Transform(config.position, facing);
            sprite.transform.rotation = facing * config.rotation;
            sprite.transform.localScale = config.scale;
        }
    }

    private SceneSprite GetSprite(int index)
    {
        // Indices are handed out without gaps, so one is at most Count, and one new sprite is
        // enough.
        if (index == _sprites.Count)
        {
            var added = new SceneObject("Shadow", sceneObject).AddComponent<SceneSprite>();
            added.sortOrder = TableLayers.Shadows;
            _sprites.Add(added);
        }
        _sprites[index].enabled = true;
        return _sprites[index];
    }
}
