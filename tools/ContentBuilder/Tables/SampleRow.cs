/*
 * Fills a new row with random values from a generator seeded with the key, so the values depend on
 * the order of the fields and of the draws.
 */
namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Rows with something in every field, the same for the same key: for tests and measurements.</summary>
public static class SampleRow
{
    public static object Of(Type type, uint unikey)
    {
        var random = new Random((int)unikey);
        var row = Activator.CreateInstance(type)!;
        foreach (var field in DesignRow.Fields(type))
            field.SetValue(row, Value(field.FieldType, random));
        // The key goes in after the loop, which would otherwise overwrite the first field with a
        // random value.
        DesignRow.Fields(type)[0].SetValue(row, unikey);
        return row;
    }

    private static object Value(Type type, Random random)
    {
        // One letter repeated 0 to 23 times, so a text may be empty.
        if (type == typeof(string))
            return new string((char)('a' + random.Next(26)), random.Next(24));
        if (type == typeof(bool))
            return random.Next(2) == 1;
        if (type == typeof(ulong))
            return (ulong)random.NextInt64();
        // The upper bound is exclusive: 256 gives a byte from 0 to 255. Other types must hold
        // values up to just below int.MaxValue.
        if (!type.IsArray)
            return Convert.ChangeType(random.Next(type == typeof(byte) ? 256 : type == typeof(ushort) ? 65536 : int.MaxValue), type);

        // Zero to three items; arrays of arrays are filled by recursion.
        var items = Array.CreateInstance(type.GetElementType()!, random.Next(4));
        for (var i = 0; i < items.Length; i++)
            items.SetValue(Value(type.GetElementType()!, random), i);
        return items;
    }
}
