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

    [Fact]
    public void Every_step_of_an_order_is_taken() => Assert.Empty(Steps.Where(step => step.Takers.Length == 0).Select(step => step.Name));

    [Fact]
    public void A_step_of_an_order_that_is_named_after_a_control_makes_that_control()
    {
        foreach (var (name, takers) in Steps.Where(step => step.Name.EndsWith("Control") || step.Name.StartsWith(nameof(FirstConnect))))
            Assert.All(takers, taker => Assert.EndsWith($".{taker}", name));
    }
}
