using System.Numerics;
using System.Runtime.InteropServices;
using Orvex;
using QuarnMobile.MathHelpers;
using SkiaSharp;
using Ui.Templates;

namespace Quarn;

/// <summary>Colours its graphic from left to right, from bottom to top, or both.</summary>
public sealed class VertexGradient : Component, IMeshEffect
{
    private readonly List<MeshVertex> _triangles = [];
    private readonly List<MeshVertex> _cut = [];
    private Gradient? _horizontalGradient;
    private Gradient? _verticalGradient;
    private Vector2 _minPos;
    private Vector2 _maxPos;

    /// <summary>A mesh has colours only at its corners; without more of them only the two ends of a gradient show.</summary>
    public bool addVertexesOnGradientKeys { get; init; } = true;

    public void SetGradient(Gradient? gradient, bool horizontal)
    {
        if (horizontal)
            _horizontalGradient = gradient;
        else
            _verticalGradient = gradient;
        GetComponent<Graphic>()?.SetDirty();
    }

    public void ModifyMesh(Mesh mesh)
    {
        if (mesh.vertices.Count == 0 || _horizontalGradient == null && _verticalGradient == null)
            return;
        _minPos = _maxPos = Place(mesh.vertices[0]);
        foreach (var vertex in mesh.vertices)
            (_minPos, _maxPos) = (Vector2.Min(_minPos, Place(vertex)), Vector2.Max(_maxPos, Place(vertex)));
        if (addVertexesOnGradientKeys)
        {
            Cut(mesh, _horizontalGradient, 0);
            Cut(mesh, _verticalGradient, 1);
        }
        foreach (ref var vertex in CollectionsMarshal.AsSpan(mesh.vertices))
        {
            var color = vertex.color.ToColor();
            if (!Multiply(ref color, _horizontalGradient, vertex, 0) || !Multiply(ref color, _verticalGradient, vertex, 1))
                return;
            vertex.color = (SKColor)color;
        }
    }

    /// <summary>False where the mesh has no extent.</summary>
    private bool Multiply(ref Color color, Gradient? gradient, in MeshVertex vertex, int axis)
    {
        if (gradient == null)
            return true;
        var share = (vertex.position[axis] - _minPos[axis]) / (_maxPos[axis] - _minPos[axis]);
        if (!Floats.InClosedInterval(share, 0, 1))
            return false;
        color *= gradient.Evaluate(share);
        return true;
    }

    private void Cut(Mesh mesh, Gradient? gradient, int axis)
    {
        if (gradient == null)
            return;
        for (var i = 1; i < gradient.colors.Count - 1; i++)
            Cut(mesh, gradient.colors[i].time, axis);
        for (var i = 1; i < gradient.alphas.Count - 1; i++)
            Cut(mesh, gradient.alphas[i].time, axis);
    }

    private void Cut(Mesh mesh, float time, int axis)
    {
        var at = _minPos[axis] + Math.Clamp(time, 0, 1) * (_maxPos[axis] - _minPos[axis]);
        mesh.CopyTriangles(_triangles);
        _cut.Clear();
        for (var i = 0; i < _triangles.Count; i += 3)
        {
            var (a, b, c) = (_triangles[i], _triangles[i + 1], _triangles[i + 2]);
            var (isA, isB, isC) = (IsBeyond(a), IsBeyond(b), IsBeyond(c));
            if (isA == isB && isB == isC)
                _cut.AddRange([a, b, c]);
            else if (isA == isB)
                Split(a, b, c);
            else if (isB == isC)
                Split(b, c, a);
            else
                Split(c, a, b);
        }
        mesh.SetTriangles(_cut);

        bool IsBeyond(in MeshVertex vertex) => at < vertex.position[axis];

        // the last one lies alone on its side
        void Split(in MeshVertex p, in MeshVertex q, in MeshVertex alone)
        {
            var m = Lerp(p, alone, Share(p, alone));
            var n = Lerp(q, alone, Share(q, alone));
            _cut.AddRange([p, q, m, q, n, m, alone, m, n]);
        }

        float Share(in MeshVertex from, in MeshVertex to)
        {
            var length = to.position[axis] - from.position[axis];
            return length == 0 ? 0 : Math.Clamp((at - from.position[axis]) / length, 0, 1);
        }
    }

    private static MeshVertex Lerp(in MeshVertex start, in MeshVertex end, float t) => start with
    {
        position = Vector3.Lerp(start.position, end.position, t),
        normal = Vector3.Lerp(start.normal, end.normal, t),
        tangent = Vector4.Lerp(start.tangent, end.tangent, t),
        uv0 = Vector4.Lerp(start.uv0, end.uv0, t),
        color = new SKColor(
            Lerp(start.color.Red, end.color.Red, t), Lerp(start.color.Green, end.color.Green, t),
            Lerp(start.color.Blue, end.color.Blue, t), Lerp(start.color.Alpha, end.color.Alpha, t)),
    };

    private static byte Lerp(byte from, byte to, float t) => (byte)(from + (to - from) * t);

    private static Vector2 Place(in MeshVertex vertex) => new(vertex.position.X, vertex.position.Y);
}
