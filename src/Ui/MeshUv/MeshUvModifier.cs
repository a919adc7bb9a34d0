/*
 * Rewrites the texture coordinates of a mesh by scale, angle and offset, each left out when it
 * would change nothing. The setters mark the Graphic dirty so that the new values get drawn.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Orvex;

namespace QuarnMobile.Ui.MeshUv;

/// <summary>Turns, stretches and shifts the picture within its image.</summary>
public sealed class MeshUvModifier : Component, IMeshEffect
{
    /// <summary>
    /// Compared with squared lengths, so it stands for a change of 0.00001.
    /// </summary>
    private const float SmallestChange = 1e-10f;

    private float _angleZ;
    private Vector2 _offset;
    private Vector2 _scale = Vector2.One;

    /// <summary>In degrees.</summary>
    public float angleZ { get => _angleZ; set => Set(ref _angleZ, value); }

    public Vector2 offset { get => _offset; set => Set(ref _offset, value); }

    public Vector2 scale { get => _scale; set => Set(ref _scale, value); }

    public void ModifyMesh(Mesh mesh)
    {
        var isScaled = Vector2.DistanceSquared(_scale, Vector2.One) >= SmallestChange;
        var isShifted = _offset.LengthSquared() >= SmallestChange;
        var (sin, cos) = MathF.SinCos(_angleZ * .017453292f);
        // The span gives references into the list itself, so vertices are changed in place; the
        // list must not grow or shrink meanwhile.
        foreach (ref var vertex in CollectionsMarshal.AsSpan(mesh.vertices))
        {
            var uv = new Vector2(vertex.uv0.X, vertex.uv0.Y);
            if (isScaled)
                uv *= _scale;
            // The order matters: with scale (2, 1), 90 degrees and offset (0, 1), the point (0.5,
            // 0) becomes (1, 0), then (0, -1), then (0, 0).
            if (_angleZ != 0)
                uv = new Vector2(uv.X * cos + uv.Y * sin, uv.Y * cos - uv.X * sin);
            if (isShifted)
                uv += _offset;
            vertex.uv0 = new Vector4(uv, 0, 0);
        }
    }

    private void Set<T>(ref T field, T value)
    {
        field = value;
        GetComponent<Graphic>()?.SetDirty();
    }
}
