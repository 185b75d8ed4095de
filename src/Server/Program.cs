/*
 * Runs the race server until it is shut down; a CannotStart ends as its message on the error
 * output and exit code 1.
 */
using Brackenride.Server;

if (args.Contains("--help"))
{
    Console.WriteLine(ServerOptions.Usage);
    return 0;
}
try
{
    using var server = new RaceServer(args);
    await server.Start();
    Console.WriteLine(server.Invitation);
    await server.WaitForEnd();
    return 0;
}
catch (CannotStart error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
