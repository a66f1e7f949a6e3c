namespace com.game.module.Hotfix;

/// <summary>The kind of a field in a script-described message. A list is <see cref="LIST"/> plus the kind of its items.</summary>
public enum DataType : long
{
    UNKNOWN = -1,
    SBYTE = 0, BYTE, SHORT, USHORT, INT, UINT, UINT64, STRING, BOOL,
    BOOL_ARRAY, STRING_ARRAY, BYTE_ARRAY, SHORT_ARRAY, INT_ARRAY, USHORT_ARRAY, UINT_ARRAY,
    BOOL_A_A, STRING_A_A, BYTE_A_A, SHORT_A_A, INT_A_A, USHORT_A_A, UINT_A_A, UINT_A_A_A,

    /// <summary>The first described structure; the others follow.</summary>
    PTYPE = 100,
    LIST = 1 << 30,
}

/// <summary>One field of a script-described message or structure.</summary>
public readonly record struct Describe(string name, DataType type);
