using System.Numerics;
using Common.Core.Configuration.Table;
using Common.Core.Processes.UserInputs.Api;
using Orvex;

namespace Common.Core.Visualizers.BallHighlights;

public sealed class DragZoneHighlights : KelvoBehavior, IDragZoneHighlighter
{
    private static readonly Color _free = Color.White.WithAlpha(0.09f);
    private static readonly Color _taken = Color.Hex(0x00100C, 0.35f);

    private readonly List<SceneShape> _activeObstacles = [];
    private SceneObject _zone = null!;
    private HighlightAnimationController _animation = null!;
    private SceneShape _zonePolygon = null!;
    private SceneObject _obstaclesRoot = null!;
    private Pool<SceneShape> _obstacles = null!;

    internal IReadOnlyList<SceneShape> obstacles => _activeObstacles;

    public void ResetDragArea(DragArea dragArea)
    {
        _zonePolygon.shape = ToShape(dragArea.primaryPolygon);
        _zone.SetActive(true);
        _animation.Show();

        foreach (var obstacle in _activeObstacles)
            _obstacles.ReturnObject(obstacle);
        _activeObstacles.Clear();
        foreach (var polygon in dragArea.obstaclePolygons ?? [])
        {
            var obstacle = _obstacles.GetObject();
            obstacle.shape = ToShape(polygon);
            obstacle.sceneObject.SetActive(true);
            _activeObstacles.Add(obstacle);
        }
    }

    public void HideDragZone()
    {
        if (_zone.activeSelf)
            _animation.Hide();
    }

    public void DisableDragZone() => _zone.SetActive(false);

    public void RefreshDragZone()
    {
        if (_zone.activeSelf && !_animation.showing)
            _zone.SetActive(false);
    }

    protected override Node Build()
    {
        var node = Nodes.Box(
            Nodes.Box(new Node("Obstacles").As(out _obstaclesRoot))
                .Name("Zone").With<SceneShape>(zone => zone.sortOrder = TableLayers.DragZone).As(out _zonePolygon)
                .As(out _animation).As(out _zone));
        _animation.SetUp(new Clip("Show", 0.25f).Track(Fade, 0, 1));
        _zone.SetActive(false);
        return node;
    }

    protected override void OnCreated()
    {
        Nodes.Original(() => new Node("Obstacle").With<SceneShape>(shape =>
        {
            shape.color = _taken;
            shape.sortOrder = TableLayers.DragZone;
        }), out SceneShape template);
        _obstacles = new Pool<SceneShape>(template, _obstaclesRoot.transform, 1);
    }

    private static Polygon ToShape(PolygonConfig polygon) => new((Vector2[])polygon.points.Clone());

    private void Fade(float share)
    {
        _zonePolygon.color = _free.WithAlpha(_free.a * share);
        foreach (var obstacle in _activeObstacles)
            obstacle.color = _taken.WithAlpha(_taken.a * share);
    }
}
