/*
 * Holds a graphic's triangles as vertices plus indices and paints them on a canvas. AddRect lays
 * down a plain rectangle, CopyTriangles unrolls the mesh into a flat list of corners, and
 * SetTriangles takes such a list back, after which no vertex is shared. Draw looks up each index,
 * so those in the list must point into vertices.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvex;

public struct MeshVertex
{
    public Vector3 position;
    public Vector3 normal;
    public Vector4 tangent;
    public SKColor color;
    public Vector4 uv0;
    public Vector4 uv1;
    public Vector4 uv2;
    public Vector4 uv3;
}

/// <summary>The triangles of a graphic, in the space of its rect, y up. Texture coordinates run from 0, 0 at the bottom left.</summary>
public sealed class Mesh
{
    internal Mesh() { }

    public List<MeshVertex> vertices { get; } = [];

    /// <summary>Three indices a triangle.</summary>
    public List<int> indices { get; } = [];

    /// <summary>Three vertices a triangle, shared ones repeated.</summary>
    public void CopyTriangles(List<MeshVertex> triangles)
    {
        triangles.Clear();
        foreach (var index in indices)
            triangles.Add(vertices[index]);
    }

    public void SetTriangles(IReadOnlyList<MeshVertex> triangles)
    {
        // The list passed in must not be this mesh's own vertices, which are emptied before it is
        // read.
        vertices.Clear();
        indices.Clear();
        for (var i = 0; i < triangles.Count; i++)
        {
            vertices.Add(triangles[i]);
            indices.Add(i);
        }
    }

    internal void AddRect(Rect rect)
    {
        foreach (var corner in (ReadOnlySpan<Vector2>)[new(0, 0), new(0, 1), new(1, 1), new(1, 0)])
            vertices.Add(new MeshVertex
            {
                position = new Vector3(rect.min + rect.size * corner, 0),
                normal = new Vector3(0, 0, -1),
                tangent = new Vector4(1, 0, 0, -1),
                color = SKColors.White,
                uv0 = new Vector4(corner, 0, 0),
            });
        // The indices count from the start of the list, so these corners must be the first
        // vertices in it.
        indices.AddRange([0, 1, 2, 2, 3, 0]);
    }

    /// <summary>The canvas has its origin at the top left of the rect.</summary>
    internal void Draw(SKCanvas canvas, Rect rect, Vector2 size, SKPaint paint, SKBlendMode blendMode)
    {
        var places = new SKPoint[indices.Count];
        var colors = new SKColor[indices.Count];
        var pictures = new SKPoint[indices.Count];
        var all = CollectionsMarshal.AsSpan(vertices);
        for (var i = 0; i < places.Length; i++)
        {
            ref readonly var vertex = ref all[indices[i]];
            // Turns y up into y down: in a rect from -50 to 50, y 50 becomes 0 and -50 becomes
            // 100.
            places[i] = new SKPoint(vertex.position.X - rect.x, rect.yMax - vertex.position.Y);
            // With a size of 64 by 32, uv 0, 1 becomes 0, 0 and uv 1, 0 becomes 64, 32.
            pictures[i] = new SKPoint(vertex.uv0.X * size.X, (1 - vertex.uv0.Y) * size.Y);
            colors[i] = vertex.color;
        }
        canvas.DrawVertices(SKVertexMode.Triangles, places, pictures, colors, blendMode, null, paint);
    }
}
