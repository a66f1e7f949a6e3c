using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Lanternvale.Engine.Window;

/// <summary>Vertices and indices in the device's memory; grows when a later filling needs more.</summary>
internal sealed unsafe class DeviceGeometry : DeviceObject, IGeometry
{
    private readonly uint _array = Rlgl.LoadVertexArray();
    private uint _vertices, _indices;
    private int _vertexRoom, _indexRoom;

    public void Set(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices)
    {
        Rlgl.EnableVertexArray(_array);
        Fill(vertices, isBody: false);
        Fill(indices);
        Rlgl.DisableVertexArray();
    }

    public void SetBody(ReadOnlySpan<BodyVertex> vertices, ReadOnlySpan<ushort> indices)
    {
        Rlgl.EnableVertexArray(_array);
        Fill(vertices, isBody: true);
        Fill(indices);
        Rlgl.DisableVertexArray();
        IndexCount = indices.Length;
    }

    public int IndexCount { get; private set; }

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayElements(first, count, null);
        Rlgl.DisableVertexArray();
    }

    protected override void Release()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_vertices);
        Rlgl.UnloadVertexBuffer(_indices);
    }

    private void Fill<T>(ReadOnlySpan<T> vertices, bool isBody) where T : unmanaged
    {
        var size = vertices.Length * sizeof(T);
        fixed (T* first = vertices)
        {
            if (size <= _vertexRoom)
            {
                if (size > 0) Rlgl.UpdateVertexBuffer(_vertices, first, size, 0);
                return;
            }
            if (_vertices != 0) Rlgl.UnloadVertexBuffer(_vertices);
            _vertexRoom = isBody ? size : RoomFor(size);
            _vertices = Rlgl.LoadVertexBuffer(isBody ? first : null, _vertexRoom, !isBody);
            if (!isBody) Rlgl.UpdateVertexBuffer(_vertices, first, size, 0);
        }
        if (isBody) DescribeBody(); else Describe();
    }

    private void Fill(ReadOnlySpan<ushort> indices)
    {
        var size = indices.Length * sizeof(ushort);
        fixed (ushort* first = indices)
        {
            if (size > _indexRoom)
            {
                if (_indices != 0) Rlgl.UnloadVertexBuffer(_indices);
                _indexRoom = RoomFor(size);
                _indices = Rlgl.LoadVertexBufferElement(null, _indexRoom, true);
            }
            if (size > 0) Rlgl.UpdateVertexBufferElements(_indices, first, size, 0);
        }
    }

    private static int RoomFor(int size) => size + size / 2 + 256;

    private static void Describe()
    {
        Attribute<Vertex>(0, 3, Rlgl.FLOAT, 0);
        Attribute<Vertex>(1, 2, Rlgl.FLOAT, 12);
        Attribute<Vertex>(2, 4, Rlgl.UNSIGNED_BYTE, 20, normalized: true);
    }

    private static void DescribeBody()
    {
        Attribute<BodyVertex>(0, 3, Rlgl.FLOAT, 0);
        Attribute<BodyVertex>(1, 3, Rlgl.FLOAT, 12);
        Attribute<BodyVertex>(2, 2, Rlgl.FLOAT, 24);
        Attribute<BodyVertex>(3, 4, Rlgl.UNSIGNED_BYTE, 32, normalized: true);
        Attribute<BodyVertex>(4, 4, Rlgl.UNSIGNED_BYTE, 36);
    }

    private static void Attribute<T>(uint index, int parts, int type, int offset, bool normalized = false)
    {
        Rlgl.SetVertexAttribute(index, parts, type, normalized, Unsafe.SizeOf<T>(), offset);
        Rlgl.EnableVertexAttribute(index);
    }
}
