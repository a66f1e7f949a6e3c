using System.Collections;
using System.Numerics;
using com.game.module.test;

namespace com.game.module.Hotfix;

// What the game offers to its scripts; it does not use these itself.
public static partial class LuaRuntime
{
    public static void OpenViewByLua(string viewName) => BaseLuaView.OpenByLua(viewName);
    public static void CloseViewByLua(string viewName) => BaseLuaView.CloseByLua(viewName);
    public static bool ViewIsOpened(string viewName) => BaseLuaView.CheckIsOpened(viewName);

    /// <summary>Sends a described request, such as "200_5".</summary>
    public static void SendMessage(string cmd, object? obj) => BaseLuaControl.Instance.SendMessage(cmd, obj);

    /// <summary>Reads the described fields from <paramref name="fromIndex"/> on that a built-in class lacks; an end of -1 stands for all.</summary>
    public static void ReadForPType(BaseProto obj, ProtoStream stream, string type, int fromIndex, int end)
    {
        var fields = DataUtil.GetPTypeDesc(type);
        for (var i = fromIndex; i < (end == -1 ? fields.Length : end); i++)
            obj.SetExData(fields[i].name, DataUtil.ReadObject(fields[i].type, stream));
    }

    public static void ReadForProto(BaseProto obj, ProtoStream stream, string name, string type) =>
        obj.SetExData(name, DataUtil.ReadObject(DataUtil.GetDataType(type), stream));

    public static List<object> GetDataListByType(string type) => BaseDataMgr.instance.GetDataListByType(type);
    public static object? GetDataById(uint id, string type) => BaseDataMgr.instance.GetDataById(type, id);

    public static bool IsDestroyed(EngineObject? obj) => !obj.Exists;

    public static Array CreateArrayInstance(Type itemType, int count) => Array.CreateInstance(itemType, count);
    public static IList CreateListInstance(Type itemType) => (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(itemType))!;

    public static IDictionary CreateDictionaryInstance(Type keyType, Type valueType) =>
        (IDictionary)Activator.CreateInstance(typeof(Dictionary<,>).MakeGenericType(keyType, valueType))!;

    public static int GetPlatform() => 2;

    /// <summary>In 16-bit code units; Lua itself counts bytes.</summary>
    public static int ReadStringLen(string? text) => text?.Length ?? 0;

    public static object? GetValueFromLuaTable(LuaTable table, string key) => table[key];

    /// <summary>Returns the handler as the mode knows it: that one can be removed again.</summary>
    public static DataUpateHandler AddModelListener(IMode mode, DataUpateHandler handler)
    {
        mode.AddListener(handler);
        return handler;
    }

    public static DataUpateHandlerWithParam AddModelListenerWithParam(IMode mode, DataUpateHandlerWithParam handler)
    {
        mode.AddListenerWithParam(handler);
        return handler;
    }

    public static void RemoveModelListener(IMode mode, DataUpateHandler handler) => mode.RemoveListener(handler);
    public static void RemoveModelListenerWithParam(IMode mode, DataUpateHandlerWithParam handler) => mode.RemoveListenerWithParam(handler);

    /// <summary>Arithmetic with vectors and matrices; nothing when the operation has no meaning for the two.</summary>
    public static object? Command(object? a, object? b, string operate) => (a, b, operate) switch
    {
        (Vector3 x, Vector3 y, "+") => x + y,
        (Vector3 x, Vector3 y, "-") => x - y,
        (Vector3 x, long or double or int or float, "*") => x * System.Convert.ToSingle(b),
        (Vector3 x, long or double or int or float, "/") => x / System.Convert.ToSingle(b),
        (Matrix4x4 m, Vector3 v, "*") => Vector4.Transform(new Vector4(v, 0), m),
        (Matrix4x4 m, Matrix4x4 n, "*") => n * m, // vectors stand on the left here: what is on the right of a × b works first
        _ => null,
    };
}
