using System.Reflection;
using com.game;
using com.game.Public.core;

namespace Lanternvale.Tests.Framework;

public class OrderTests
{
    private static IEnumerable<(string Name, string[] Takers)> Steps =>
        from order in typeof(Main).Assembly.GetTypes()
        where order.IsDefined(typeof(OrderAttribute))
        from step in order.GetFields(BindingFlags.Public | BindingFlags.Static)
        select ($"{order.Name}.{step.Name}", Moments.TakersOf((Enum)step.GetValue(null)!).ToArray());

    private static readonly HashSet<string> Made = [.. Steps.Where(step => step.Name.StartsWith(nameof(FirstConnect))).SelectMany(step => step.Takers)];

    [Fact]
    public void Every_step_of_an_order_is_taken() => Assert.Empty(Steps.Where(step => step.Takers.Length == 0).Select(step => step.Name));

    [Fact]
    public void A_step_of_an_order_that_is_named_after_a_control_makes_that_control()
    {
        foreach (var (name, takers) in Steps.Where(step => step.Name.EndsWith("Control")))
            Assert.All(takers, taker => Assert.EndsWith($".{taker}", name));
    }

    [Fact]
    public void Controls_that_hear_the_same_message_have_steps_of_their_own()
    {
        var byMessage =
            from control in typeof(Main).Assembly.GetTypes()
            from method in control.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            where method.Name.StartsWith("Fun_") && !method.IsDefined(typeof(AddedLaterAttribute)) && Made.Contains(control.Name)
            group control.Name by method.Name;
        Assert.Empty(from hearers in byMessage where hearers.Count() > 1 from hearer in hearers.Intersect(Moments.TakersOf(FirstConnect.Others)) select $"{hearer}.{hearers.Key}");
    }
}
