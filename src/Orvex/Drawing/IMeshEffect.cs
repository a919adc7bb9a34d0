namespace Orvex;

/// <summary>
/// Implemented by components that change the mesh of the graphic on their object, one after another in their order.
/// To have it done again, call the graphic's `SetDirty`.
/// </summary>
public interface IMeshEffect
{
    void ModifyMesh(Mesh mesh);
}
