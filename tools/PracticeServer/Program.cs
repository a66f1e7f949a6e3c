using System.Runtime.InteropServices;
using Lanternvale.PracticeServer;

// PracticeServer [web port, folder of the saved worlds]: runs until it is stopped.
var (port, folder) = args is [var number, var path] ? (int.Parse(number), path) : (PracticeHost.UsualWebPort, PracticeHost.UsualFolder);
using var host = PracticeHost.StartUnlessRunning(
    folder, ref port, Console.WriteLine, static complaint => Console.Error.WriteLine($"error: {complaint}"), ports: args is [] ? PracticeHost.UsualPorts : 1);
if (host == null) return 1;
Console.WriteLine($"the practice server's web services are on {host.Address}");

using var stopped = new ManualResetEventSlim();
using PosixSignalRegistration interrupted = StopAt(PosixSignal.SIGINT), terminated = StopAt(PosixSignal.SIGTERM);
stopped.Wait();
return 0;

// The worlds are saved on the way out.
PosixSignalRegistration StopAt(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
{
    context.Cancel = true;
    stopped.Set();
});
