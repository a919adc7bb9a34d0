using System.Numerics;
using Common.Core.Visualizers;
using Orvex;

namespace Client.Core.BullsEye;

/// <summary>A puff of chalk where a ball is put.</summary>
public sealed class BilliardBullsEyeBallFx : KelvoBehavior
{
    private ParticleSystem _particles;

    public void PlayOnPosition(Vector2 position)
    {
        transform.position = new Vector3(position.X, 0, position.Y);
        _particles.Play();
    }

    protected override Node Build() =>
        new Node("Chalk").With<SceneParticleGraphic>(graphic => graphic.sortOrder = TableLayers.Marks).With<ParticleSystem>(chalk =>
        {
            chalk.duration = 0.05f;
            chalk.rate = 0;
            chalk.burst = 26;
            // gone before the next ball is put down, as they move with the object
            chalk.lifetime = (0.1f, 0.19f);
            chalk.speed = (0.2f, 0.55f);
            chalk.drag = 0.01f;
            chalk.size = (0.012f, 0.03f);
            chalk.colorOverAge = new Gradient(Color.White.WithAlpha(0.5f), Color.White.WithAlpha(0));
        }).As(out _particles);
}
