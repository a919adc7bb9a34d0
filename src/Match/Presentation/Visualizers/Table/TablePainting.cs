using System.Collections;
using System.Threading.Tasks;
using Art.Table;
using Orvex;

namespace Common.Core.Visualizers.Table;

/// <summary>A table takes longer to paint than a frame may. So that happens before its scene opens, while the screen in front still moves.</summary>
public static class TablePainting
{
    /// <param name="templatePath">Of the table that is about to open.</param>
    /// <param name="isGutterHidden">As the table will be told, or another picture would be painted.</param>
    public static IEnumerator Process(string templatePath, bool isGutterHidden = false)
    {
        var engine = Engine.current;
        if (!engine.renderer.isSeen || engine.resources.Load<TableVisualizationContainer>(templatePath) is not { } table)
            yield break;
        var layout = new TableLayout((int)engine.screenSize.X, (int)engine.screenSize.Y);
        if (isGutterHidden)
            layout = layout with { hasBallReturn = false };
        var painting = Task.Run(new TableSurface(TableShapes.eightBall, layout, table.look).Prepare);
        while (!painting.IsCompleted)
            yield return null;
    }
}
