using System.Collections;
using System.Threading.Tasks;
using Art.Table;
using Orvex;

namespace Common.Core.Visualizers.Table;

/// <summary>A table takes longer to paint than a frame may. So that happens before its scene opens, while the screen in front still moves.</summary>
public static class TablePainting
{
    /// <param name="templatePath">Of the table that is about to open.</param>
    public static IEnumerator Process(string templatePath)
    {
        var engine = Engine.current;
        if (!engine.renderer.isSeen || engine.resources.Load<TableVisualizationContainer>(templatePath) is not { } table)
            yield break;
        var surface = new TableSurface(TableShapes.eightBall, new TableLayout((int)engine.screenSize.X, (int)engine.screenSize.Y), table.look);
        var painting = Task.Run(surface.Prepare);
        while (!painting.IsCompleted)
            yield return null;
    }
}
