using Common.Core.Configuration.Table;

namespace Common.Core.Processes.UserInputs.Api;

/// <summary>Shows where a dragged ball may be put down.</summary>
public interface IDragZoneHighlighter
{
    void RefreshDragZone();
    void DisableDragZone();
    void HideDragZone();
    void ResetDragArea(DragArea dragArea);
}
