using System.Runtime.InteropServices;
using Lanternvale.PracticeServer;

// PracticeServer [web port]: runs until it is stopped.
var port = args is [.., var last] ? int.Parse(last) : PracticeHost.UsualWebPort;
using var host = new PracticeHost(PracticeHost.UsualFolder, port, Console.WriteLine, static complaint => Console.Error.WriteLine($"error: {complaint}"));
Console.WriteLine($"the practice server's web services are on {host.Address}");

using var stopped = new ManualResetEventSlim();
using PosixSignalRegistration interrupted = StopAt(PosixSignal.SIGINT), terminated = StopAt(PosixSignal.SIGTERM);
stopped.Wait();

// The worlds are saved on the way out.
PosixSignalRegistration StopAt(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
{
    context.Cancel = true;
    stopped.Set();
});
