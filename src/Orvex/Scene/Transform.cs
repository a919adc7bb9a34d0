using System.Numerics;

namespace Orvex;

/// <summary>
/// Place, rotation and size of an object relative to its parent, and its place in the tree.
/// Left-handed: x to the right, y up toward the viewer of the table, z up on the screen.
/// World values are worked out when asked for, and only after something changed.
/// </summary>
public abstract class Transform : Component
{
    private readonly List<Transform> _children = [];
    private Transform? _parent;
    private Vector3 _offset;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Matrix4x4 _world = Matrix4x4.Identity;
    private Quaternion _worldRotation = Quaternion.Identity;
    private bool _isDirty = true;

    public Transform? parent
    {
        get => _parent;
        set => SetParent(value);
    }

    public Transform root => _parent?.root ?? this;
    public int childCount => _children.Count;
    public IReadOnlyList<Transform> children => _children;

    public int siblingIndex
    {
        get => _parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (_parent == null)
                return;
            _parent._children.Remove(this);
            _parent._children.Insert(Math.Clamp(value, 0, _parent._children.Count), this);
            _parent.ChildrenChanged();
        }
    }

    public Vector3 localPosition
    {
        get => _offset + new Vector3(anchorPoint, 0);
        set => offset = value - new Vector3(anchorPoint, 0);
    }

    public Quaternion localRotation
    {
        get => _localRotation;
        set
        {
            if (_localRotation == value)
                return;
            _localRotation = value;
            SetDirty();
        }
    }

    /// <summary>Degrees about x, y and z; the turn about z comes first, then x, then y.</summary>
    public Vector3 localEulerAngles
    {
        get => Rotation.ToEuler(_localRotation);
        set => localRotation = Rotation.Euler(value);
    }

    public Vector3 localScale
    {
        get => _localScale;
        set
        {
            if (_localScale == value)
                return;
            _localScale = value;
            SetDirty();
        }
    }

    public Vector3 position
    {
        get => localToWorld.Translation;
        set => localPosition = _parent?.InverseTransformPoint(value) ?? value;
    }

    public Quaternion rotation
    {
        get
        {
            Resolve();
            return _worldRotation;
        }
        set => localRotation = _parent == null ? value : Quaternion.Inverse(_parent.rotation) * value;
    }

    /// <summary>Product of the scales up the tree; exact as long as nothing is both turned and scaled unevenly.</summary>
    public Vector3 lossyScale
    {
        get => _parent == null ? _localScale : _parent.lossyScale * _localScale;
        set => localScale = _parent == null ? value : Divide(value, _parent.lossyScale);
    }

    public Vector3 right => Vector3.Transform(Vector3.UnitX, rotation);

    public Matrix4x4 localToWorld
    {
        get
        {
            Resolve();
            return _world;
        }
    }

    /// <summary>Zero where the object is scaled to nothing.</summary>
    public Matrix4x4 worldToLocal => Matrix4x4.Invert(localToWorld, out var inverse) ? inverse : default;

    /// <summary>The point of the parent from which the offset counts.</summary>
    private protected abstract Vector2 anchorPoint { get; }

    private protected Vector3 offset
    {
        get => _offset;
        set
        {
            if (_offset == value)
                return;
            _offset = value;
            SetDirty();
        }
    }

    public Transform GetChild(int index) => _children[index];

    /// <summary>The path holds names separated by slashes.</summary>
    public Transform? Find(string path)
    {
        var at = this;
        foreach (var name in path.Split('/'))
            if ((at = at._children.Find(child => child.name == name)) == null)
                return null;
        return at;
    }

    public bool IsChildOf(Transform other)
    {
        for (var at = this; at != null; at = at._parent)
            if (at == other)
                return true;
        return false;
    }

    public void SetParent(Transform? value, bool keepWorldPlace = true)
    {
        if (value == _parent)
            return;
        if (value != null && value.IsChildOf(this))
            throw new InvalidOperationException($"{name} can't go below itself");
        var (place, turn, scale) = keepWorldPlace ? (position, rotation, lossyScale) : default;
        Leave();
        _parent = value;
        if (value != null)
        {
            sceneObject.scene?.Remove(sceneObject);
            value._children.Add(this);
            value.ChildrenChanged();
        }
        else
        {
            engine.scenes.Adopt(sceneObject);
        }
        MarkDirty();
        sceneObject.SetDrawingDirty();
        if (keepWorldPlace)
        {
            position = place;
            rotation = turn;
            lossyScale = scale;
        }
        sceneObject.RefreshActive();
    }

    public void SetAsFirstSibling() => siblingIndex = 0;

    public void SetAsLastSibling() => siblingIndex = int.MaxValue;

    public Vector3 TransformPoint(Vector3 point) => Vector3.Transform(point, localToWorld);

    public Vector3 InverseTransformPoint(Vector3 point) => Vector3.Transform(point, worldToLocal);

    /// <summary>Scale counts, position does not.</summary>
    public Vector3 TransformVector(Vector3 vector) => Vector3.TransformNormal(vector, localToWorld);

    public Vector3 InverseTransformVector(Vector3 vector) => Vector3.TransformNormal(vector, worldToLocal);

    /// <summary>Below 0 where `a` comes before `b` when the tree is walked from its root, parents first.</summary>
    internal static int CompareOrder(Transform a, Transform b)
    {
        var (depthA, depthB) = (a.depth, b.depth);
        var (atA, atB) = (a, b);
        for (var depth = depthA; depth > depthB; depth--)
            atA = atA._parent!;
        for (var depth = depthB; depth > depthA; depth--)
            atB = atB._parent!;
        if (atA == atB)
            return depthA - depthB;
        while (atA._parent != atB._parent)
            (atA, atB) = (atA._parent!, atB._parent!);
        return atA._parent == null ? atA.sceneObject.id - atB.sceneObject.id : atA.siblingIndex - atB.siblingIndex;
    }

    internal void Leave()
    {
        if (_parent == null)
            return;
        var left = _parent;
        _parent = null;
        left._children.Remove(this);
        left.ChildrenChanged();
    }

    private int depth => _parent == null ? 0 : _parent.depth + 1;

    private protected void SetDirty()
    {
        // a group that only moves keeps its picture, so it has to hear of each change below it
        sceneObject.SetPlaceDirty();
        if (!_isDirty)
            MarkDirty();
    }

    private protected void Resolve()
    {
        if (!_isDirty)
            return;
        _parent?.Resolve();
        _isDirty = false;
        Measure();
        var local = Matrix4x4.CreateScale(_localScale);
        if (!_localRotation.IsIdentity)
            local *= Matrix4x4.CreateFromQuaternion(_localRotation);
        local.Translation = _offset + new Vector3(anchorPoint, 0);
        _world = _parent == null ? local : local * _parent._world;
        _worldRotation = _parent == null ? _localRotation : _parent._worldRotation * _localRotation;
    }

    private protected abstract void Measure();

    private protected virtual void ChildrenChanged() => sceneObject.SetDrawingDirty();

    private void MarkDirty()
    {
        _isDirty = true;
        foreach (var child in _children)
            if (!child._isDirty)
                child.MarkDirty();
    }

    private static Vector3 Divide(Vector3 value, Vector3 by)
        => new(by.X == 0 ? 0 : value.X / by.X, by.Y == 0 ? 0 : value.Y / by.Y, by.Z == 0 ? 0 : value.Z / by.Z);
}
