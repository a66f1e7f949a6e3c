using com.game.consts;
using com.game.Public.core;
using com.world.bases.interfaces;
using com.world.bases.pool;
using Lanternvale.Engine;
using Lanternvale.PracticeServer.Http;

namespace Lanternvale.Tests.Framework;

public class ToolTests
{
    private sealed class Node
    {
        public string Name = "";
        public int[,] Grid = new int[2, 2];
        public Node?[] Near = [];
        public Dictionary<string, Node> ByName = [];
        public Action? Call;
    }

    [Fact]
    public void Ten_long_errors_fit_into_one_address()
    {
        using var game = new Game();
        using var web = new WebServer();
        ServiceAddresses.Set(Service.Statistics, EditionGroup.Mainland, web.Address);
        for (var i = 0; i < 10; i++) ClientLog.PushUploadLog($"error {i}: " + new string('灯', 3000));
        game.StepUntil(() => web.Count("client_error_msg") > 0, "the report");
        ServiceAddresses.Set(Service.Statistics, EditionGroup.Mainland, "http://127.0.0.1");
        var report = web.Requests.Single(static request => request.Contains("client_error_msg"));
        Assert.InRange(report.Length, 5000, 7500);
        Assert.All(Enumerable.Range(0, 10), i => Assert.Contains($"error%20{i}", report));
    }

    [Fact]
    public void A_clone_shares_no_data_and_keeps_its_circles()
    {
        var node = new Node { Name = "a", Call = () => { } };
        node.Near = [node, null, new() { Name = "b" }];
        node.ByName["b"] = node.Near[2]!;
        node.Grid[1, 0] = 7;

        var clone = CommonUtil.Clone(node);
        node.Grid[1, 0] = node.Near[2]!.Name.Length;
        node.Near[2]!.Name = "changed";

        Assert.NotSame(node, clone);
        Assert.Same(clone, clone.Near[0]);
        Assert.Same(clone.Near[2], clone.ByName["b"]);
        Assert.Equal(("b", 7), (clone.Near[2]!.Name, clone.Grid[1, 0]));
        Assert.Same(node.Call, clone.Call);
    }

    private sealed class Pooled : IPoolable
    {
        public int Taken;
        public void getBefore() => Taken++;
        public void Dispose() { }
    }

    [Fact]
    public void A_pool_hands_out_the_object_idle_longest_and_makes_new_ones_by_name()
    {
        var name = typeof(Pooled).AssemblyQualifiedName!;
        var (first, second) = ((Pooled)ObjectPoolMgr.get(name)!, (Pooled)ObjectPoolMgr.get(name)!);
        ObjectPoolMgr.put(name, second);
        ObjectPoolMgr.put(name, first);

        Assert.Same(second, ObjectPoolMgr.get(name));
        Assert.Equal(2, second.Taken);
        Assert.Null(ObjectPoolMgr.get("no.such.class"));
    }

    private sealed class Lamp : BaseMode<Lamp>;

    [Fact]
    public void A_listener_that_fails_holds_up_no_other()
    {
        Headless.Start();
        var heard = 0;
        Lamp.Instance.AddListener(static (_, _) => throw new InvalidOperationException("on purpose"));
        Lamp.Instance.AddListener((_, code) => heard = code);
        Lamp.Instance.DataUpdate(7);
        Assert.Equal(7, heard);
    }

    [Fact]
    public void Message_codes_have_names() => Assert.Equal((256u, 33290u), (Proto.CMD.CMD_1_0, Proto.CMD.CMD_130_10));

    [Fact]
    public void A_marker_leaves_nothing_on_its_object()
    {
        Headless.Start();
        var marked = new SceneObject("marked");
        marked.Add<ShaderFinder>();
        App.Step();
        Assert.Empty(marked.Components);
    }
}
