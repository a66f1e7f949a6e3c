/*
 * Turns values that came from Lua, or objects of the game, into the type of a parameter, field or
 * property. TryTo is the centre: it settles nil and exact matches, then picks a converter by the
 * value's own type and names a price, which Callable adds up to rank overloads. Tables and lists
 * go through Items and TryToArray, which ask TryTo again for each item. Functions go through
 * LuaFunction.As, which keeps its delegates by type and calls MakeDelegate for a new one.
 */
using System.Collections;
using System.Linq.Expressions;

namespace com.game.module.Hotfix;

/// <summary>Turns what scripts hand over into the types that the game expects.</summary>
[NoSlots]
internal static class LuaConversion
{
    /// <summary>
    /// One compiled maker per delegate type serves all functions, as the function is the maker's
    /// argument; compiling an expression tree for each callback would be slow.
    /// </summary>
    private static readonly Dictionary<Type, Func<LuaFunction, Delegate>> DelegateMakers = [];

    public static object? To(object? value, Type type) =>
        TryTo(value, type, out var result, out _) ? result : throw new InvalidCastException($"{TypeNames.OfValue(value)} '{value ?? "nil"}' is no {TypeNames.Of(type)}");

    /// <summary>The price tells how far the types are apart: a method is chosen by the lowest sum.</summary>
    public static bool TryTo(object? value, Type type, out object? result, out int price)
    {
        // A boxed int? is a plain boxed int, so the underlying type is what a value can be
        // compared with.
        type = Nullable.GetUnderlyingType(type) ?? type;
        result = value;
        price = 0;
        // Nil costs nothing, so overloads that differ only in a reference type tie, and
        // MethodGroup keeps the first of them.
        if (value == null) return !type.IsValueType;
        if (value.GetType() == type) return true;
        // With a text, a string parameter costs 0, an interface of string 1 and object 5. The 1
        // also stands for conversions below that set no price of their own, such as a table to an
        // array.
        price = type == typeof(object) ? 5 : 1;
        if (type.IsInstanceOfType(value)) return true;
        // A converter answers null when the value does not fit; null never means success here.
        result = value switch
        {
            long number => Whole(number, type, ref price),
            double number => Fraction(number, type, ref price),
            Enum one when !type.IsEnum => NumberOf(one, type, ref price),
            string { Length: 1 } text when type == typeof(char) => text[0],
            LuaFunction function when type.IsSubclassOf(typeof(Delegate)) => function.As(type),
            LuaTable table => Items([.. table.Items], type),
            IList list => Items([.. list.Cast<object?>()], type),
            _ => null,
        };
        return result != null;
    }

    /// <summary>
    /// Stops at the first item that does not fit and then leaves a partly filled array in the
    /// result, so callers must heed the return value.
    /// </summary>
    public static bool TryToArray(object?[] items, Type type, out object? result)
    {
        var array = Array.CreateInstance(type, items.Length);
        result = array;
        for (var i = 0; i < items.Length; i++)
        {
            if (!TryTo(items[i], type, out var item, out _)) return false;
            array.SetValue(item, i);
        }
        return true;
    }

    private static object? Whole(long number, Type type, ref int price)
    {
        // Has to come before GetTypeCode, which reports an enum's underlying type and would lead
        // to a bare number. Values without a name in the enum are accepted.
        if (type.IsEnum)
        {
            price = 3;
            return Enum.ToObject(type, number);
        }
        var code = Type.GetTypeCode(type);
        price = code switch { TypeCode.Int32 or TypeCode.Int64 => 0, TypeCode.UInt32 or TypeCode.UInt64 => 1, TypeCode.Single or TypeCode.Double => 3, _ => 2 };
        // Casting there and back checks the range: 300 as a byte is 44, which differs, so it does
        // not fit. Of f(byte) and f(float), 300 therefore takes the second.
        return code switch
        {
            TypeCode.UInt64 => unchecked((ulong)number), // ids use all 64 bits
            TypeCode.Int32 when number == (int)number => (int)number,
            TypeCode.UInt32 when number == (uint)number => (uint)number,
            TypeCode.Int16 when number == (short)number => (short)number,
            TypeCode.UInt16 when number == (ushort)number => (ushort)number,
            TypeCode.SByte when number == (sbyte)number => (sbyte)number,
            TypeCode.Byte when number == (byte)number => (byte)number,
            TypeCode.Single => (float)number,
            TypeCode.Double => (double)number,
            TypeCode.Decimal => (decimal)number,
            _ => null,
        };
    }

    /// <summary>A division gives a fraction in Lua, also where it comes out even.</summary>
    private static object? Fraction(double number, Type type, ref int price)
    {
        if (type == typeof(float)) return (float)number;
        if (type == typeof(decimal)) return (decimal)number;
        // Refuses 2.5, NaN (unequal to itself) and infinity. From 2^53 on, a double no longer
        // holds every whole number, so the digits could be wrong.
        if (number != Math.Floor(number) || Math.Abs(number) >= 1L << 53) return null;
        var whole = Whole((long)number, type, ref price);
        // Added after Whole, which overwrites the price. 6 / 2 gives 3.0, which costs 4 as an int
        // but only 1 as a float, so f(float) wins over f(int).
        price += 4;
        return whole;
    }

    private static object? NumberOf(Enum one, Type type, ref int price)
    {
        // An enum passed as an int costs 0 + 4, just below the 5 of object, so f(int) is chosen
        // before f(object).
        var number = Whole(Convert.ToInt64(one), type, ref price);
        price += 4;
        return number;
    }

    private static object? Items(object?[] items, Type type)
    {
        // Only arrays and List<T> can be built; a table does not fit a parameter declared as
        // IList<T> or IEnumerable<T>.
        var isList = type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);
        if (!isList && !type.IsArray) return null;
        var item = isList ? type.GetGenericArguments()[0] : type.GetElementType()!;
        if (!TryToArray(items, item, out var array)) return null;
        // The variable is typed as object, so the array goes in as the one argument of the list's
        // copying constructor and is not spread over several.
        return isList ? Activator.CreateInstance(type, array) : array;
    }

    internal static Delegate MakeDelegate(LuaFunction function, Type type)
    {
        if (!DelegateMakers.TryGetValue(type, out var make)) DelegateMakers[type] = make = MakerOf(type);
        return make(function);
    }

    /// <summary>function => (a, b) => (R)function.CallForOne([a, b])</summary>
    private static Func<LuaFunction, Delegate> MakerOf(Type type)
    {
        var invoke = type.GetMethod("Invoke")!;
        var function = Expression.Parameter(typeof(LuaFunction));
        var parameters = Array.ConvertAll(invoke.GetParameters(), parameter => Expression.Parameter(parameter.ParameterType));
        // An array initializer in an expression tree does not box by itself; without the explicit
        // conversion an int argument would be refused.
        var arguments = Expression.NewArrayInit(typeof(object), parameters.Select(parameter => Expression.Convert(parameter, typeof(object))));
        Expression call = Expression.Call(function, nameof(LuaFunction.CallForOne), null, arguments);
        // A void delegate needs no conversion, since the lambda discards the value of its body.
        if (invoke.ReturnType != typeof(void)) call = Expression.Call(typeof(Slot), nameof(Slot.As), [invoke.ReturnType], call);
        return Expression.Lambda<Func<LuaFunction, Delegate>>(Expression.Lambda(type, call, parameters), function).Compile();
    }
}
