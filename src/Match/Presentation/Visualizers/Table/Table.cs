/*
 * Holds the table visual of a match's scene and swaps it on demand. Prepare loads a template by
 * its path, destroys the former children, instantiates the new container beneath this transform
 * and prepares its parts. The properties forward to that container, so they can be read only once
 * Prepare has set it.
 */
using Common.Core.Camera;
using Common.Core.Visualizers.Shadows;
using Common.Sounds;
using Orvex;
using QuarnMobile.SoundManager;

namespace Common.Core.Visualizers.Table;

using BallMovingHand = BilliardBall.BallMovingHand;
using BallsLightingConfig = BilliardBall.BallsLightingConfig;

/// <summary>The place of the table in a match's scene.</summary>
public sealed class Table : KelvoBehavior, ITable
{
    private TableVisualizationContainer _container = null!;

    public Pockets pockets => _container.pockets;
    public BaseWalls walls => _container.walls;
    public Gutter gutter => _container.gutter;
    public ShadowsGenerator shadows => _container.shadows;
    public BallsLightingConfig lighting => _container.lighting;
    public BallMovingHand ballMovingHand => _container.ballMovingHand;
    public SceneObject tutorialStaticArrows => _container.tutorialStaticArrows;

    IPockets ITable.pockets => pockets;
    IGutter ITable.gutter => gutter;
    IShadows ITable.shadows => shadows;
    IWalls ITable.walls => walls;

    /// <summary>Replaces the table by the one of this path.</summary>
    public void Prepare(string templatePath, SoundsConfig soundsConfig, ISoundManager soundManager, BilliardCamera camera, bool isGutterHidden)
    {
        // Loading comes before the old table is destroyed, so an unknown path throws and leaves
        // the current table in place.
        var template = engine.resources.Load<TableVisualizationContainer>(templatePath)
            ?? throw new ArgumentException($"There is no table \"{templatePath}\"");
        // Child 0 is read anew until none is left, which relies on Destroy detaching the child at
        // once.
        while (transform.childCount > 0)
            transform.GetChild(0).sceneObject.Destroy();
        _container = template.Instantiate(transform);
        gutter.Prepare(soundsConfig, soundManager, camera, isGutterHidden);
        pockets.Prepare();
        shadows.Prepare();
        walls.Prepare();

        var borders = camera.GetScreenBorders();
        ballMovingHand.Prepare(borders.topLeft, borders.topRight);
        // The hand is given the screen's upper corners first and then starts out hidden.
        ballMovingHand.sceneObject.SetActive(false);
    }
}
