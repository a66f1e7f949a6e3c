using com.game;
using com.net;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Framework;

public class EnduranceTests
{
    private const int Minutes = 10;

    /// <summary>Messages with a body that may mean anything, nonsense between them, frames cut and glued, links that break.</summary>
    [Fact]
    public void Survives_ten_minutes_with_a_server_gone_mad()
    {
        using var game = new Game();
        var random = new Random(20);
        var losses = 0;
        game.Connect();
        game.StepUntil(() => game.Main.connected, "the connection");

        for (var frame = 0; frame < Minutes * 60 * Main.targetFrame; frame++)
        {
            if (random.Next(20) == 0) game.Server.Faults.PieceLength = random.Next(40);
            if (random.Next(20) == 0) game.Server.Faults.Together = random.Next(5);
            foreach (var session in game.Server.Sessions)
            {
                if (random.Next(4) == 0) session.SendGarbage(Frame(random));
                if (random.Next(2000) == 0) session.SendGarbage(Bytes(random, 50));
                if (random.Next(1000) > 0) continue;
                session.Drop();
                losses++;
            }
            App.Step();
            if (frame % 20 == 0) Thread.Sleep(1);
        }

        Assert.True(losses > 5);
        game.Server.Faults.PieceLength = game.Server.Faults.Together = 0;
        game.Server.DropAll();
        game.StepUntil(() => !game.Main.connected, "the last loss");
        game.StepUntil(() => game.Main.connected, "the last connection");
        Assert.True(AppNet.gameNet.connected());
        game.StepUntil(() => game.Server.Sessions.Count() == 1, "the end of all other links");
    }

    /// <summary>A whole frame of any message with anything in it, save for those by which a server throws players out.</summary>
    private static byte[] Frame(Random random)
    {
        var body = Bytes(random, 300);
        return [(byte)((body.Length + 2) >> 8), (byte)(body.Length + 2), (byte)random.Next(2, 131), (byte)random.Next(60), .. body];
    }

    private static byte[] Bytes(Random random, int most)
    {
        var bytes = new byte[random.Next(most)];
        random.NextBytes(bytes);
        return bytes;
    }
}
