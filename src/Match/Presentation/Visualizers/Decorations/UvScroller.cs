/*
 * Advances an offset in each update and marks the image beside it dirty; ModifyMesh then adds that
 * offset to the first texture coordinates of every vertex.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Orvex;

namespace Common.Core.Visualizers.Decorations;

/// <summary>Moves the picture of the image beside it endlessly along.</summary>
public sealed class UvScroller : KelvoBehavior, IMeshEffect
{
    /// <summary>In pictures a second.</summary>
    public Vector2 scrollSpeed { get; set; }

    public Vector2 offset { get; private set; }

    public void ModifyMesh(Mesh mesh)
    {
        foreach (ref var vertex in CollectionsMarshal.AsSpan(mesh.vertices))
            vertex.uv0 += new Vector4(offset, 0, 0);
    }

    protected override void OnUpdate()
    {
        var moved = offset + scrollSpeed * frame.unscaledDeltaTime;
        // Keeps only the fraction, so the offset never grows large enough to lose precision. Floor
        // also handles backward scrolling: -0.25 becomes 0.75.
        offset = moved - new Vector2(MathF.Floor(moved.X), MathF.Floor(moved.Y));
        GetComponent<Image>()?.SetDirty();
    }
}
