using Brackenride.Server;

if (args.Contains("--help"))
{
    Console.WriteLine(RaceServer.Usage);
    return;
}
using var server = new RaceServer(args);
await server.Start();
Console.WriteLine(server.Invitation);
await server.WaitForEnd();
