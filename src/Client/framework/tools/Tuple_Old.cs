/*
 * Carries one to five values in a single mutable object; its public fields start from the
 * constructor arguments. These are classes without their own equality, so two with the same items
 * still differ, and whoever shares one sees later changes to its fields.
 */
namespace com.game.Public.core;

// Values that belong together for a moment, such as the parameters of a callback.

public class Tuple_Old<T1>(T1 item1)
{
    public T1 item1 = item1;
}

public class Tuple_Old<T1, T2>(T1 item1, T2 item2)
{
    public T1 item1 = item1;
    public T2 item2 = item2;

    /// <summary>
    /// Both items start at their type's default, so a reference item is null until the caller
    /// assigns it.
    /// </summary>
    public Tuple_Old() : this(default!, default!) { }
}

public class Tuple_Old<T1, T2, T3>(T1 item1, T2 item2, T3 item3)
{
    public T1 item1 = item1;
    public T2 item2 = item2;
    public T3 item3 = item3;
}

public class Tuple_Old<T1, T2, T3, T4>(T1 item1, T2 item2, T3 item3, T4 item4)
{
    public T1 item1 = item1;
    public T2 item2 = item2;
    public T3 item3 = item3;
    public T4 item4 = item4;
}

public class Tuple_Old<T1, T2, T3, T4, T5>(T1 item1, T2 item2, T3 item3, T4 item4, T5 item5)
{
    public T1 item1 = item1;
    public T2 item2 = item2;
    public T3 item3 = item3;
    public T4 item4 = item4;
    public T5 item5 = item5;
}
