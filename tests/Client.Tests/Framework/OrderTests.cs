using System.Reflection;
using com.game;
using com.game.Public.core;

namespace Lanternvale.Tests.Framework;

public class OrderTests
{
    private static IEnumerable<(string Name, bool IsMarked, string[] Takers)> Steps =>
        from order in typeof(Main).Assembly.GetTypes()
        where order.IsDefined(typeof(OrderAttribute))
        from step in order.GetFields(BindingFlags.Public | BindingFlags.Static)
        select ($"{order.Name}.{step.Name}", step.IsDefined(typeof(UnbuiltAttribute)), Moments.TakersOf((Enum)step.GetValue(null)!).ToArray());

    [Fact]
    public void Every_step_of_an_order_is_either_taken_or_marked_as_unbuilt()
    {
        var faults = Steps.Where(step => step.IsMarked == step.Takers.Length > 0)
            .Select(step => step.IsMarked ? $"{step.Name} is taken by {step.Takers[0]} and still marked" : $"{step.Name} is neither taken nor marked").ToList();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void A_step_of_an_order_that_is_named_after_a_control_makes_that_control()
    {
        foreach (var (name, _, takers) in Steps.Where(step => step.Name.EndsWith("Control") || step.Name.StartsWith(nameof(FirstConnect))))
            Assert.All(takers, taker => Assert.EndsWith($".{taker}", name));
    }
}
